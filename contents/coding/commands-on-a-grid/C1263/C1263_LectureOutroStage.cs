/*
 * Plays the farewell as one chain of awaited steps. OnCreate hides the passengers but leaves them
 * where they stand, because Run takes those positions as the places where they land. The car
 * stops, they hop out one after the other, evening falls between two speeches, and the stage
 * completes after a last greeting.
 */
namespace Tovana.Contents.Coding.C1263;

/// <summary>Everybody gets out of the car, and Vezez says goodbye.</summary>
public sealed class C1263_LectureOutroStage : StageBase
{
    private const float DriveSeconds = 3.7f, HopSeconds = 0.45f, HopHeight = 160, DuskSeconds = 2, RestSeconds = 1, ByeSeconds = 1.5f;

    public SkeletonRenderer kerry = null!, vezez = null!;
    public IReadOnlyList<SkeletonRenderer> passengers = [];

    /// <summary>The road, on which evening falls at last.</summary>
    public Panorama road = null!;

    /// <summary>Where the car stops.</summary>
    public float stop;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var passenger in passengers)
            passenger.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(RestSeconds);
        kerry.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.c1263_elecar1);
        await kerry.Node.MoveXTo(stop, DriveSeconds).Ease(Ease.OutSine).Finished(Visit);
        kerry.State.PlayOnce("open", "opened");
        foreach (var passenger in passengers)
        {
            // Must be read before the next line moves the passenger to the car, or it would jump
            // to where it already is.
            var place = passenger.Node.Position;
            (passenger.Node.Position, passenger.Node.IsSwitchedOn) = (kerry.Node.Position, true);
            await passenger.Node.JumpTo(place, HopHeight, HopSeconds).Finished(Visit);
            passenger.State.Set(0, "clear", loop: true);
        }
        vezez.State.Set(0, "talk", loop: true);
        await Say(C1263_SoundKey.kr_c1263_pc_05);
        vezez.State.Set(0, "idle", loop: true);
        // Goes from the present dusk to 1 in two seconds; the last speech waits for it.
        await Tween.Value(() => road.Dusk, dusk => road.Dusk = dusk, 1, DuskSeconds).On(road).Finished(Visit);
        await Pause(RestSeconds);
        vezez.State.Set(0, "talk", loop: true);
        await Say(C1263_SoundKey.kr_c1263_pc_06);
        vezez.State.Set(0, "greeting", loop: true);
        await Pause(ByeSeconds);
        CompleteStage();
    }
}
