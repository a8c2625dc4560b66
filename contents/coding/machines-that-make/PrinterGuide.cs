namespace Tovana.Contents.Coding.MachinesThatMake;

/// <summary>Who looks after a printer is in no hurry to come up.</summary>
internal static class PrinterGuide
{
    private const float MoveSeconds = 1;

    public static Task Rise(this ProgrammingGuide guide, CancellationToken token) => guide.Move(guide.enterOffsetY, token);

    public static Task Sink(this ProgrammingGuide guide, CancellationToken token) => guide.Move(-guide.enterOffsetY, token);

    /// <summary>Comes, looks at the work, says something and cheers. It stays.</summary>
    public static async Task Admire(this ProgrammingGuide guide, string soundKey, CancellationToken token, float lookSeconds = 0, float cheerSeconds = 0)
    {
        await guide.Rise(token);
        await Wait.Seconds(lookSeconds, token);
        guide.figure.State.Set(0, guide.animOutroNarration, loop: true);
        await SoundLoader.Say(soundKey, token);
        guide.OnLectureClear();
        await Wait.Seconds(cheerSeconds, token);
    }

    private static Task Move(this ProgrammingGuide guide, float way, CancellationToken token) => guide.Node.MoveBy(new(0, way), MoveSeconds).Ease(Ease.Linear).Finished(token);
}
