namespace Tovana.Contents.Math.MM645.Scripts;

/// <summary>The fairy lets juice run into three glasses, and says how much it is.</summary>
public sealed class MM645_Intro : StageBase
{
    private const float PourSeconds = 1.4f, ReadSeconds = 1.2f, BlinkSeconds = 0.6f, UntilJuice = 0.5f, SignAbove = 62;

    private const int Litre = 1000, Blinks = 2;

    /// <summary>At first one only sees her; then all, and then each glass with those before it.</summary>
    private static readonly CameraStop s_her = new(new(-490, 160), 320), s_all = new(Vector2.Zero, Seconds: ZoomSeconds);

    private const float HerSeconds = 2, ZoomSeconds = 0.5f, Near = 310, Wider = 55, Aside = 100, LookAt = 80;

    public SkeletonRenderer character = null!;
    public MeasuringGlass[] cups = [];
    public LevelLine[] lines = [];

    /// <summary>What glitters above a glass while it fills by magic.</summary>
    public ParticleSystem appear = null!;

    /// <summary>How much each glass gets, of what, and the key of what she says.</summary>
    public (int Amount, Color Juice, string Line)[] contents = [];

    public override void ActivateStage()
    {
        base.ActivateStage();
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (camera.Node.Position with { X = s_her.Place.X, Y = s_her.Place.Y }, s_her.Size);
    }

    protected override void OnCreate()
    {
        foreach (var cup in cups)
            cup.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.mm501_bubble_5);
        character.State.PlayOnce("greeting");
        await Pause(HerSeconds);
        var camera = Game.Screen.MainCamera!;
        await camera.GoTo(s_all).Finished(Visit);
        character.State.Set(0, "talk", loop: true);
        await Say(MM645_SoundKey.kr_mm645_fch7_01);
        foreach (var (i, ((amount, juice, line), cup, level)) in contents.Zip(cups, lines).Index())
        {
            var place = cup.Node.Position;
            var near = new CameraStop(new(cups[0].Node.Position.X + (i * Aside), LookAt), Near + (i * Wider), Seconds: ZoomSeconds).On(camera.Aspect);
            if (i > 0)
                camera.GoTo(near);
            character.State.PlayOnce("magic");
            SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0562_go_2_2);
            appear.PlayOnce(place + new Vector3(0, cup.Look.Height + 60, 0));
            await Pause(0.3f);
            cup.Node.PopUp();
            if (i == 0)
            {
                await camera.GoTo(near).Finished(Visit);
                await Pause(UntilJuice);
            }
            SoundLoader.PlaySfxFromKey(MM645_SoundKey.mn413_juice_02);
            await Task.WhenAll(Fill(cup, level, amount, juice), Say(line), i == 0 ? Blink(cup.Scale!, amount) : Task.CompletedTask);
        }
        character.State.Set(0, "idle", loop: true);
        await camera.GoTo(s_all).Finished(Visit);
        await Say(MM645_SoundKey.kr_mm645_fch7_14);
        CompleteStage();
    }

    /// <summary>The first mark swells, and shows where to look.</summary>
    private async Task Blink(Ruler scale, int amount)
    {
        for (var i = 0; i < Blinks; i++)
            await scale.CountTo(amount, BlinkSeconds, Visit);
        scale.Glow(-1);
    }

    private async Task Fill(MeasuringGlass cup, LevelLine level, int amount, Color juice)
    {
        await cup.Fill(amount, juice, PourSeconds, Visit, from: 60);
        var above = new Vector2(cup.Node.Position.X, cup.Node.Position.Y + cup.Look.Height + SignAbove);
        level.Tell($"{amount} ml", above);
        await Pause(ReadSeconds);
        if (amount < Litre)
            return;
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0562_go_2_2);
        appear.PlayOnce(new(above, 0));
        level.Tell(Measures.Volume(amount), above);
    }
}
