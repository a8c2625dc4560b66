namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>Small numbers: "3 + ? = 8".</summary>
public sealed class MO668_StageA : MO668_Stage
{
    public MO668_Cloud cloud = null!;

    protected override async Task Solve()
    {
        foreach (var number in Numbers)
            number.Node.Pulse(1.2f, 1);
        await Think(cloud, sum, Numbers);
        await cloud.Hide();
    }
}
