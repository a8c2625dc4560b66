namespace Tovana.Contents.Coding.C0762;

/// <summary>The printer that runs along a row of clothes, dyes them and prints pictures on them.</summary>
public sealed class C0762PrinterController : Component
{
    private const float MoveSeconds = 1.5f, BackSeconds = 1, WorkSeconds = 1.9f, SprayBackSeconds = 0.5f, PastLast = 200;

    public PrinterFrame frame = null!;

    /// <summary>How high it runs above the clothes.</summary>
    public float tip;

    /// <summary>How far to the right it can run.</summary>
    public float end;

    /// <summary>The colour of the cloth.</summary>
    public Color color;

    /// <summary>It is there from the start.</summary>
    public void OnStartStage(C0762TargetObject target) => frame.Place(new(target.Node.Position.X, tip));

    public Task SetCurrentTarget(C0762TargetObject target, CancellationToken token) => frame.Go(new(target.Node.Position.X, tip), BackSeconds, token);

    /// <summary>Does it, right or wrong.</summary>
    /// <param name="next">What hangs behind the target; without it the printer drives off.</param>
    public async Task DoActionAsync(EPrinterAction action, C0762TargetObject target, C0762TargetObject? next, CancellationToken token)
    {
        if (action == EPrinterAction.Move)
        {
            var x = next?.Node.Position.X ?? MathF.Min(target.Node.Position.X + PastLast, end);
            await frame.Go(new(x, tip), MoveSeconds, token).Heard(C0762_SoundKey.C0762PrinterMoving);
            return;
        }
        await frame.Head.Change(action, token).Heard(C0762_SoundKey.C0762PrinterEnter);
        var (sound, spray) = action == EPrinterAction.Dye ? (C0762_SoundKey.C0762TargetDyed, color) : (C0762_SoundKey.C0762PrinterPrinting, Color.White);
        await frame.Head.Spray(target.Area, target.OnReaction(action), spray, WorkSeconds, token, SprayBackSeconds).Heard(sound);
        await frame.Head.PutAway(token).Heard(C0762_SoundKey.C0762PrinterEnter);
    }
}
