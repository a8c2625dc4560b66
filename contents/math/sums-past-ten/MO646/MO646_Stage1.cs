namespace Tovana.Contents.Math.MO646.Scripts;

/// <summary>Chocolate breaks in two, and one part fills the box.</summary>
public sealed class MO646_Stage1 : FillTenStage
{
    private const float BeckonSeconds = 2;

    /// <summary>The chocolate swells now and then until it is touched.</summary>
    protected override async Task Run()
    {
        await base.Run();
        while (true)
        {
            await Pause(BeckonSeconds);
            if (!IsWhole)
                return;
            Swell(split.Ones);
        }
    }
}
