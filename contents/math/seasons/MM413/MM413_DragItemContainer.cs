namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Things that lie about, and the box or bookcase where they belong.</summary>
public sealed class MM413_DragItemContainer : MM413_Quiz
{
    public MM413_DragItem[] items = [];
    public DropPlace place = null!;

    /// <summary>The key of what is heard when one is in.</summary>
    public string soundKey = "";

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
            item.Settled += () =>
            {
                SoundLoader.PlaySfxFromKey(soundKey);
                if (!place.IsFree)
                {
                    Cheer();
                    Clean();
                }
            };
        }
    }

    protected override void Scatter()
    {
        foreach (var item in items)
            item.GoHome().Forget();
    }
}
