namespace Tovana.Modules.LostNumbers;

/// <summary>The numbers are a way: in the end somebody drives along it, line by line.</summary>
public sealed class DrivenRowStage : LostNumbersStage
{
    private const float Beside = 900, Speed = 1300, BackSeconds = 1.2f, LongestDrive = 3;

    /// <summary>Dense enough for whoever is fast.</summary>
    private static readonly ParticleSettings s_smoke = Particles.Smoke with { Rate = 9, Life = (1, 1.4f), Size = (70, 110) };

    public SkeletonRenderer runner = null!;

    /// <summary>Where its smoke comes from, seen from its feet; else from behind.</summary>
    public Vector2? chimney;

    private ParticleSystem _smoke = null!;

    protected override void OnCreate()
    {
        _smoke = runner.Node.Effect(s_smoke, at: chimney ?? new(runner.LocalBounds.Left, 50));
        runner.Node.IsSwitchedOn = false;
    }

    protected override bool HidesGap => true;

    protected override void Greet(LostNumber number)
    {
        base.Greet(number);
        number.tile.ShakeTurn(8, 0.6f);
    }

    protected override async Task Celebrate()
    {
        var height = runner.Node.Position.Y - numbers[0].Node.Position.Y;
        foreach (var line in numbers.GroupBy(static number => number.Node.Position.Y))
        {
            // The view goes back along the row before somebody comes.
            runner.Node.IsSwitchedOn = false;
            var start = ViewOf(new(line.First().Node.Position.X - Beside, 0));
            if (Camera.Node.Position.AsVector2() != start)
                await Go(start, BackSeconds);
            runner.Node.IsSwitchedOn = true;
            runner.State.Set(0, "move", loop: true);
            await Drive([.. line], line.Key + height);
        }
    }

    private async Task Drive(LostNumber[] line, float y)
    {
        SoundLoader.PlaySfxFromKey(sounds.Finale);
        _smoke.Play();
        var (start, end) = (line[0].Node.Position.X - Beside, line[^1].Node.Position.X + Beside);
        var passed = 0;
        await Tween.Value(() => start, GoTo, end, MathF.Min(LongestDrive, (end - start) / Speed)).Ease(Ease.InOutSine).On(runner).Finished(Visit);

        void GoTo(float x)
        {
            runner.Node.Position = new(x, y, 0);
            Camera.Node.Position = new(ViewOf(new(x, 0)), Camera.Node.Position.Z);
            while (passed < line.Length && line[passed].Node.Position.X <= x)
                line[passed++].tile.Pulse(1.2f);
        }
    }
}
