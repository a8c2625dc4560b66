/*
 * Plays the opening as one fixed sequence: cheering, a greeting, a close look at the car, the map,
 * and the drive. Each awaited step holds back the next, and CompleteStage comes only when the car
 * has reached the edge.
 */
namespace Tovana.Contents.Coding.C0964;

/// <summary>The rally begins: the car drives off, and leaves its colours on the road.</summary>
public sealed class C0964_Intro : StageBase
{
    private const float DriveSeconds = 1.8f, Edge = 1200, Near = 400, AboveRoad = 200, FadeSeconds = 0.4f, LookSeconds = 1, CheerSeconds = 3, RestSeconds = 0.5f;

    public SkeletonRenderer man = null!, car = null!;
    public Audience audience = null!;

    /// <summary>What the car leaves behind.</summary>
    public SideFill paint = null!;

    /// <summary>No road on it has a colour yet.</summary>
    internal RallyMap map = null!;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        audience.Cheer(C0964_SoundKey.IntroCheer1, C0964_SoundKey.IntroCheer2);
        await Pause(CheerSeconds);
        // Loops until another animation is set, so each spoken line is framed by "talk" before and
        // "clear" after it.
        man.State.Set(0, "talk", loop: true);
        await Say(C0964_SoundKey.kr_c0964_mch_01);
        man.State.Set(0, "clear", loop: true);
        await Game.Screen.MainCamera!.GoTo(new(car.Node.Position.AsVector2() + new Vector2(0, AboveRoad), Near)).Finished(Visit);
        await Pause(RestSeconds);
        await Say(C0964_SoundKey.Ready);
        // Back to the whole view, since the map unrolls away from the car.
        await Game.Screen.MainCamera!.GoTo(new(default)).Finished(Visit);
        SoundLoader.PlaySfxFromKey(C0964_SoundKey.MapSpread);
        await Task.WhenAll(map.Unroll(Visit), audience.Hush(Visit));
        await Pause(RestSeconds);
        man.State.Set(0, "talk", loop: true);
        await Say(C0964_SoundKey.kr_c0964_mch_03);
        man.State.Set(0, "clear", loop: true);
        await Say(C0964_SoundKey.kr_c0964_mch_04);
        // Not awaited: the map fades while the car already starts.
        map.Node.ExFadeActive(false, FadeSeconds);
        car.State.Set(0, "drive", loop: true);
        // Read once before the drive, so that every share is measured against the same area: 0 at
        // its left edge, where the car stands, and growing with x.
        var (area, y) = (paint.Bounds, car.Node.Position.Y);
        await Tween.Between(car.Node.Position.X, Edge, DriveSeconds, x =>
        {
            car.Node.Position = new(x, y, 0);
            paint.Share = (x - area.Left) / area.Width;
        }).On(car.Node).Ease(Ease.InQuad).Finished(Visit);
        CompleteStage();
    }
}
