namespace Tovana.Contents.Coding.C1065;

/// <summary>The first treasure is only far away.</summary>
public sealed class C1065_LongWayStage : LongWayStage
{
    public Treasure treasure = null!;

    /// <summary>The key of what is said of the treasure.</summary>
    public string clear = "";

    protected override async Task Succeed()
    {
        await treasure.Show(clear, Visit);
        CompleteStage();
    }
}
