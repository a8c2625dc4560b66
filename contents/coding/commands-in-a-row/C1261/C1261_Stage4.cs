namespace Tovana.Contents.Coding.C1261;

/// <summary>Ten cards, one at a time: dogs to the one side, cats to the other.</summary>
public sealed class C1261_Stage4 : TeachStage
{
    /// <summary>How many cards the robot knows.</summary>
    public NumberSign counter = null!;

    /// <summary>Show what goes where.</summary>
    public IReadOnlyList<Node> signs = [];

    protected override Task Begin()
    {
        BeginTask(C1261_SoundKey.kr_c1261_pc_13, [.. signs]);
        return table.Deal(Visit);
    }

    protected override void Count(int learned)
    {
        counter.Text = $"{learned}";
        counter.Node.Pulse();
    }

    protected override Task Finish() => Say(C1261_SoundKey.kr_c1261_pc_16);
}
