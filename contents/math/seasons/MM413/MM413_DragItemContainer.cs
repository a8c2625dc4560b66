namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Things that lie about, and the box or bookcase where they belong.</summary>
public sealed class MM413_DragItemContainer : MM413_Quiz
{
    public MM413_DragItem[] items = [];
    public DropPlace place = null!;

    /// <summary>The key of what is heard when one is in.</summary>
    public string soundKey = "";

    /// <summary>How many have come to rest in it.</summary>
    private int _inside;

    public override IEnumerable<Node> Waiting => items.Where(static item => item.IsLoose).Select(static item => item.Node);

    /// <summary>Any of the things that still lie about.</summary>
    public override Move? Next => Array.FindAll(items, static item => item.IsLoose) is { Length: > 0 } loose ? Bring(Game.Random.Pick(loose)) : null;

    public Move Bring(LoosePiece item) => new Move.Drag(item.Node, place.Node);

    protected override void OnCreate()
    {
        place.Takes = piece => Array.IndexOf(items, piece) >= 0;
        foreach (var item in items)
        {
            SwellFor(item);
            item.Dropped += drop =>
            {
                if (drop.IsRight && !item.jumps)
                    SoundLoader.PlaySfxFromKey(soundKey);
            };
            item.Settled += () =>
            {
                if (item.jumps)
                    SoundLoader.PlaySfxFromKey(soundKey);
                if (++_inside == items.Length)
                {
                    Cheer();
                    Clean();
                }
            };
        }
    }

    protected override void Scatter()
    {
        _inside = 0;
        foreach (var item in items)
            item.GoHome().Forget();
    }
}
