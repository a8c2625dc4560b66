namespace Tovana.Contents.Math.InOrder;

/// <content>What follows when all have been found.</content>
public partial class OrderStage
{
    /// <summary>Takes a bite; then it can go on, while it still eats.</summary>
    /// <param name="isNamed">Whether its number was said when the child touched it.</param>
    private async Task Eat(OrderStop stop, int index, bool isNamed)
    {
        _call?.Kill();
        SoundLoader.PlaySfxFromKey(gladSeconds == 0 && index == stops.Length - 1 ? InOrderSounds.Glad : eat);
        eater.State.PlayOnce("eat");
        var number = isNamed ? 0 : SoundLoader.PlayFromKey(numbers.Of(stop.number));
        await Pause(LandSeconds);
        // It lies in the middle by now.
        piece.MoveOn();
        stop.Finish();
        if (index < stops.Length - 1 && !darts)
            ReopenTurn();
        if (sparklesAtEach)
            _sparkle.PlayOnce(stop.Node.Position);
        sign[index].Style = sign[index].Style with { Color = Color.Rgb(0xE8503A) };
        sign[index].Node.Pulse(1.3f);
        EnjoyIt(index + 1, number).Forget();
    }

    private async Task EnjoyIt(int eaten, float number)
    {
        if (eaten == stops.Length)
        {
            await Pause(MathF.Max(number, EatSeconds) - LandSeconds);
            BeGlad();
            await Pause(gladSeconds);
            await LineUp();
            return;
        }
        if (_next < stops.Length)
            CallNext();
        var act = _acts;
        await Pause(EatSeconds - LandSeconds);
        // Whoever goes on at once has no time for that.
        if (act == _acts && eaten == _next)
            BeGlad();
    }

    private void BeGlad()
    {
        if (gladSeconds == 0)
            return;
        SoundLoader.PlaySfxFromKey(InOrderSounds.Glad);
        eater.State.PlayOnce("correct");
    }

    /// <summary>All numbers come into a row, light up one after the other, and are said once more.</summary>
    private async Task LineUp()
    {
        var places = LastRow(stops.Length);
        foreach (var holder in holders)
            holder.ExFadeTo(0, 0.4f);
        foreach (var holder in lastHolders)
            holder.ExFadeActive(true, 0.6f);
        SoundLoader.PlaySfxFromKey(InOrderSounds.LineUp);
        LookFrom(places[0].X, places[1].X);
        eater.Node.MoveTo(new Vector3(places[0], 0), 0.6f);
        for (var i = 0; i < stops.Length; i++)
        {
            stops[i].Node.MoveTo(new Vector3(places[i + 1], 0), 0.6f);
            stops[i].Node.ScaleTo(stops.Length > 4 ? 0.8f : 1, 0.6f);
        }
        await Pause(1.1f);
        eater.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(InOrderSounds.Leap);
        if (!sparklesAtEach)
            _sparkle.PlayOnce(eater.Node.Position);
        await Task.WhenAll(Explain(clear, [.. stops.Select(static stop => stop.Node)]), Shine());
        await CompleteStage(tune);
    }

    private async Task Shine()
    {
        foreach (var stop in stops)
        {
            stop.Shine();
            await Pause(BetweenLights);
        }
    }
}
