namespace Tovana.Contents.Math.MN405;

/// <summary>A curtain, and a number that shows how many play.</summary>
public sealed class MN405_Theater : Component
{
    private const float LightFromMiddle = 420;

    public StageCurtain curtain = null!;

    /// <summary>Grey until all are awake.</summary>
    public Numeral count = null!;

    /// <summary>Where light falls on the floor at the sides, whoever stands there or not.</summary>
    public Node[] lights = [];

    public static MN405_Theater Add(Node parent)
    {
        var theater = new Node("theater", parent).Add<MN405_Theater>();
        theater.count = theater.Node.Numeral(1, new(0, 305), 190, Colors.Orange, order: 10);
        theater.count.Node.Area(new(200, 200));
        theater.lights = [.. new[] { -LightFromMiddle, LightFromMiddle }.Select(x => new Node("light", theater.Node) { LocalPosition = new(x, -130, 0) })];
        foreach (var light in theater.lights)
            light.Area(new(280, 560));
        theater.curtain = theater.Node.StageCurtain();
        return theater;
    }

    public Task Open()
    {
        SoundLoader.PlaySfxFromKey(MN405_SoundKey.mn405_01_curtainclose_02);
        return curtain.Open();
    }

    public Task Close()
    {
        SoundLoader.PlaySfxFromKey(MN405_SoundKey.mn405_02_curtainopen_02);
        return curtain.Close();
    }
}
