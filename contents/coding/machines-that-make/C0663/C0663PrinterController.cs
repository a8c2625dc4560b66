namespace Tovana.Contents.Coding.C0663;

/// <summary>The printer that stands over the house: pours cement, paints, and goes up from floor to floor.</summary>
public sealed class C0663PrinterController : Component
{
    private const float MoveSeconds = 1, PrintSeconds = 1.82f, BackSeconds = 1, RestSeconds = 0.5f, TrembleDegrees = 9;
    private const int Trembles = 30;

    public PrinterFrame frame = null!;

    /// <summary>Where it waits, above the roof.</summary>
    public Vector2 rest;

    public Task OnStartStage(C0663HouseFloorController floor, CancellationToken token) => Task.WhenAll(
        frame.Head.Change(EPrinterAction.Cement, token),
        frame.Go(floor.PrinterStartPosition, MoveSeconds, token));

    /// <summary>Does it, right or wrong; when it's wrong, the head trembles.</summary>
    public async Task DoActionAsync(EPrinterAction action, bool success, C0663HouseFloorController floor, CancellationToken token)
    {
        if (action == EPrinterAction.MoveUp)
        {
            var above = floor.PrinterStartPosition + new Vector2(0, Things.StoreyHeight);
            await frame.Go(above with { Y = MathF.Min(above.Y, rest.Y) }, MoveSeconds, token).Heard(C0663_SoundKey.C0663PrinterMoving);
            return;
        }
        await frame.Head.Change(action, token, C0663_SoundKey.C0663PrinterChangeNozzle);
        var (color, sound) = action == EPrinterAction.Cement
            ? (Things.Cement, C0663_SoundKey.C0663PrinterCementing)
            : (floor.data.PaintingColor, C0663_SoundKey.C0663PrinterPainting);
        if (!success)
            frame.Head.Node.ShakeTurn(TrembleDegrees, PrintSeconds + RestSeconds, Trembles);
        await frame.Head.Spray(floor.Area, floor.StartPrint(action), color, PrintSeconds, token, BackSeconds).Heard(sound).Heard(C0663_SoundKey.C0663PrinterMoving);
        await Wait.Seconds(RestSeconds, token);
    }

    /// <summary>Makes room for the roof.</summary>
    public Task Exit(CancellationToken token) => frame.Go(rest, MoveSeconds, token);
}
