namespace Tovana.Modules.BugCatchers;

/// <summary>A bug house, and four groups of bugs before it. Two of them live there.</summary>
/// <param name="Kind">Who lives there.</param>
/// <param name="Groups">They sit elsewhere in every play.</param>
public sealed record BugMeadow(Backdrop Where, Color Roof, BugKind Kind, params (BugKind Kind, int Count)[] Groups)
{
    private const float GroupsApart = 345, GroupsY = -305;

    private static readonly Picture s_lawn = Picture.Draw("lawn for bugs", 336, 270, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -8), new(330, 250))), Color.Rgb(0x5FA94A, 0.9f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(330, 250))), Color.Rgb(0xC6EB9C));
    });

    /// <summary>"2 + 3 = 5", for the lecture's sums.</summary>
    public string Sum => $"{string.Join(" + ", Residents)} = {Residents.Sum()}";

    private IEnumerable<int> Residents => Groups.Where(group => group.Kind == Kind).Select(static group => group.Count);

    public void AddTo(CatcherStage stage)
    {
        Where.AddTo(stage.Node);
        (stage.kind, stage.sum) = (Kind, Sum);
        stage.catcher = Catcher.Add(stage.Node, Kind, Residents.Sum(), Roof, new(0, 95), order: 10);
        var places = Arrange.Row(Groups.Length, GroupsApart);
        foreach (var place in places)
            stage.Node.Picture(s_lawn, place + new Vector2(0, GroupsY), order: 20);
        stage.bugSlots = [.. Groups.Zip(places.ExShuffle(), (group, place) => BugSlot.Add(stage.Node, group.Kind, group.Count, place + new Vector2(0, GroupsY), order: 30))];
    }
}
