namespace Tovana.Contents.Math.MM625.Scripts;

/// <summary>Two animals run for five seconds. The child pulls a tape along the track, and sees who got farther.</summary>
public sealed class MM625_Stage : AskingStage
{
    private const int Seconds = 5;

    public MM625_Racer[] animals = [];

    /// <summary>Tells how many seconds are left.</summary>
    public NumberSign timer = null!;

    /// <summary>The tape, and the handle at which the child pulls it.</summary>
    public Ruler ruler = null!;
    public TraceInput handle = null!;
    public ParticleSystem particle = null!;

    /// <summary>The keys of who is running, and of who wins.</summary>
    public string opening = "", closing = "";

    private int _passed;

    private MM625_Racer Winner => animals.MaxBy(static animal => animal.Distance)!;

    protected override async Task Run()
    {
        handle.OnGeometryStart += static () => SoundLoader.PlaySfxFromKey(MM625_SoundKey.mo503_03_touch);
        handle.OnProgress += Pull;
        handle.OnGeometryCancel += SnapBack;
        handle.OnAllGeometryFinish += () => Measure().Forget();
        await Explain(opening, [.. animals.Select(static animal => animal.Figure.Node)]);
        await Say(MM625_SoundKey.kr_mm625_na2_03);
        await Race();
        await Say(MM625_SoundKey.Stop);
        ruler.Node.IsSwitchedOn = true;
        handle.Node.IsSwitchedOn = true;
        PopUp(handle.TracePainter.BrushObject);
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        (ruler.Node.IsSwitchedOn, handle.Node.IsSwitchedOn) = (false, false);
        // Whoever knows already who got farther finds out how one makes sure.
        foreach (var animal in animals)
            WhenTapped(animal.Figure.Node, static () =>
            {
                SoundLoader.PlaySfxFromKey(MM625_SoundKey.mo503_03_touch);
                SoundLoader.PlayFromKeyIfNotSaying(MM625_SoundKey.MeasureFirst);
            });
    }

    private async Task Race()
    {
        foreach (var animal in animals)
        {
            var place = ruler.At(animal.Distance) with { Y = animal.Figure.Node.Position.Y };
            animal.Figure.Go(place, Gait.Run, Visit, Seconds, isHeard: false).Forget();
        }
        for (var left = Seconds - 1; left >= 0; left--)
        {
            SoundLoader.PlaySfxFromKey(MM625_SoundKey.mn614_08_introfootall);
            await Pause(1);
            timer.Text = $"{left}";
            timer.Node.Pulse(1.15f);
            SoundLoader.PlaySfxFromKey(left > 0 ? MM625_SoundKey.mo613_08_beep_01 : MM625_SoundKey.mm603_alarm_2);
        }
        foreach (var animal in animals)
            animal.Figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>The tape runs out behind the handle, and each new mark is heard.</summary>
    private void Pull(float progress)
    {
        ruler.Reach = progress * ruler.Look.Marks;
        if ((int)ruler.Reach <= _passed)
            return;
        _passed = (int)ruler.Reach;
        SoundLoader.PlaySfxFromKey(MM625_SoundKey.ls601_09_whoosh);
    }

    /// <summary>Whoever lets go before the end has erred. The tape goes back to the last mark that it has passed; who only touches it there has done nothing.</summary>
    private void SnapBack()
    {
        var mark = (float)_passed / ruler.Look.Marks;
        if (MathF.Abs(handle.Progress - mark) < 0.001f)
            return;
        handle.Progress = mark;
        ruler.Reach = _passed;
        handle.TracePainter.BrushObject.Pulse(1.15f, 0.5f, 2);
        SoundLoader.PlayFromKey(MM625_SoundKey.PullOn);
        MissAndHelp();
    }

    private async Task Measure()
    {
        CloseTurn();
        Hit();
        SoundLoader.StopNarration();
        handle.Node.ExFadeActive(false, 0.3f);
        await Pause(2.5f);
        foreach (var animal in animals)
        {
            SoundLoader.PlaySfxFromKey(MM625_SoundKey.c0662_upgrade_2);
            var mark = ruler.At(animal.Distance);
            Node.AddEndLine(new(mark.X, animal.Figure.Node.Position.Y), mark.Y, order: 9);
            ruler.Glow(animal.Distance);
            particle.PlayOnce(mark);
            await Explain(animal.Result, animal.Figure.Node);
        }
        ruler.Glow(-1);
        // "Six is more than four. The duck ran farther!"
        await Explain(closing, Winner.Figure.Node, Array.Find(animals, animal => animal != Winner)!.Figure.Node, Winner.Figure.Node);
        // In the last two races both are proud.
        foreach (var animal in animals.Where(animal => Index >= 2 || animal == Winner))
            animal.Figure.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MM625_SoundKey.MO406_success_01);
        await Pause(1.5f);
        CompleteStage();
    }
}
