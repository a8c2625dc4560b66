namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>A flight over the castle, from one friend to the other.</summary>
public sealed class MO424_Intro : StageBase
{
    public static readonly Vector2 Start = new(-1400, 1000), End = new(1400, -1000);

    /// <summary>Where doors are on the way from one to the other.</summary>
    public static readonly Vector2[] Ways = [new(-1500, 300), new(-1500, -900), new(-600, -1800), new(600, -1800), new(1200, -1800)];

    public SkeletonRenderer hero = null!, bimo = null!;

    public MO424_DiceDoor[] doors = [];

    protected override async Task Run()
    {
        bimo.State.Set(0, "greeting", loop: true);
        var camera = Game.Screen.MainCamera!;
        await camera.Tour([new(End, 1080, MO424_SoundKey.kr_mo424_bi_01_1), new(default, 2160)], Visit);
        // From far away one still sees where he is, and what lies between them.
        foreach (var found in doors.Select(static door => door.Node).Append(bimo.Node))
            found.Pulse(1.5f, 0.6f, times: 3);
        await Pause(1.8f);
        await Task.WhenAll(Say(MO424_SoundKey.kr_mo424_pc_01_2), camera.GoTo(new(Start, 1080)).Finished(Visit));
        hero.State.Set(0, "correct", loop: true);
        await Say(MO424_SoundKey.kr_mo424_na2_01);
        CompleteStage();
    }

    protected override void OnCreate() => Game.Screen.MainCamera!.Size = 2160;
}
