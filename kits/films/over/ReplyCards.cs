namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// What the child can write back to a friend: pictures below each other, beside the telephone. None is a mistake:
/// <c>var reply = await replies.Choose(task, Visit)</c> is the number of the one that it touches.
/// </summary>
public sealed class ReplyCards : Component
{
    private const float Size = 262, Apart = 270, SlideSeconds = 0.5f, Below = 1100;
    private const int Order = 30;

    private Node[] _cards = [];
    private float _height;

    /// <param name="at">The middle of the column. Each picture has another place in every play.</param>
    public static ReplyCards Add(Node parent, Vector2 at, params IReadOnlyList<Picture> pictures)
    {
        var column = new Node("replies", parent) { LocalPosition = new(at, 0) };
        var places = Game.Current.Random.Shuffle(Enumerable.Range(0, pictures.Count).Select(i => new Vector2(0, (((pictures.Count - 1) / 2f) - i) * Apart)));
        return column.Add<ReplyCards>(replies => replies._cards = [.. pictures.Zip(places, (picture, place) => column.Picture(picture.InBubble(), place, Size, Order).Node)]);
    }

    /// <param name="task">The key of the line that asks for a reply.</param>
    public async Task<int> Choose(string task, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        foreach (var card in _cards)
            card.IsSwitchedOn = true;
        Node.MoveLocalYTo(_height, SlideSeconds).From(_height - Below).Ease(Ease.OutBack);
        SoundLoader.PlayFromKey(task);
        var chosen = await Node.FindAbove<StageBase>()!.Choose(_cards, task, token);
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        Node.MoveLocalYTo(_height - Below, SlideSeconds).Ease(Ease.InBack);
        return Array.IndexOf(_cards, chosen);
    }

    protected override void OnCreate()
    {
        _height = Node.LocalPosition.Y;
        foreach (var card in _cards)
        {
            card.IsSwitchedOn = false;
            card.Area(new(Size * 0.8f));
        }
    }
}
