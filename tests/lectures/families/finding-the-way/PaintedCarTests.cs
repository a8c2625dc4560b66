/*
 * Tests the painting and the flying of a car in one lecture. Each test gets its own run, which
 * Begin opens and enters before it plays up to the stage. Stage looks up the current game's stage
 * anew at each use, so a test keeps what Begin returns until it ends. Painting goes through the
 * stage's phases, while flying is driven directly through the car manager.
 */
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Coding.C0962;
using Tovana.SchoolDebug.Robot;
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint.PlavoCodingPaint_CodingStage.EPhase;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A car that the child paints, and that flies.</summary>
public sealed class PaintedCarTests : IDisposable
{
    private static readonly EPartsType[] s_parts = [EPartsType.Body, EPartsType.FrontBumper, EPartsType.BackBumper, EPartsType.FrontDoor, EPartsType.BackDoor];

    private readonly LectureRun _run = new(new C0962Scene());

    private static C0962PlayStage Stage => Game.Current.Scenes.Find<C0962PlayStage>()!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void EachPartOfEachCarIsPaintedWhereItIsTouched()
    {
        using var here = Begin();
        var paint = (C0962PaintBrushController)Stage.phaseObjectDict[EPhase.Paint];
        foreach (var type in Enum.GetValues<ECarType>())
        {
            // The type is changed outside the paint phase, so that the phase is entered anew with
            // the new car.
            Stage.ChangePhase(EPhase.Coding);
            paint.car.info.CurrentCarType = type;
            Stage.ChangePhase(EPhase.Paint);
            Stage.Interact!.CanInteract = true;
            foreach (var (i, part) in s_parts.Index())
            {
                // Gives brushes from 1 to Pattern4 and never 0: a sum of 0 gives 1, and a sum
                // equal to Pattern4 wraps round to 1 again. Adding the type shifts the brushes
                // from car to car.
                var brush = (EBrush)(((int)type + i) % (int)EBrush.Pattern4) + 1;
                // A part is found by its node's name, which has to equal the name in EPartsType
                // and occur once in the car.
                _run.Game.Tap(paint.car.Node.FindAll<ClickableObject>().Single(target => target.Node.Name == $"{part}").Node);
                _run.Game.Tap(paint.brushes[brush].Node);
                Assert.True(brush == paint.car.info.GetPartsBrush(part), $"{part} of the {type} isn't painted.");
            }
        }
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void ACarThatFliesLandsBeforeItGetsOtherWheels()
    {
        using var here = Begin();
        Stage.ChangePhase(EPhase.Coding);
        var (road, car) = (Stage.carManager, Stage.carManager.car);
        var ground = car.Node.Position.Y;
        road.SetWheel(EWheelType.Float);
        _run.Game.Pass(1.2f);
        Assert.True(road.OnAir && car.Node.Position.Y > ground + 100);
        road.SetWheel(EWheelType.Dump);
        _run.Game.Pass(0.5f);
        // Half a second after the order the car still has its old wheels, as it is coming down.
        // They are changed by 1.2 seconds.
        Assert.Equal(EWheelType.Float, car.WheelType);
        _run.Game.Pass(0.7f);
        Assert.Equal((false, EWheelType.Dump, ground), (road.OnAir, car.WheelType, car.Node.Position.Y));
        // Whoever begins anew in the middle of a flight stands on the ground at once.
        road.SetWheel(EWheelType.Float);
        _run.Game.Pass(0.5f);
        // Unlike SetWheel, Reset doesn't wait for a landing, and it puts the basic wheels back.
        road.Reset();
        _run.Game.Pass(0.5f);
        Assert.Equal((false, EWheelType.Basic, ground), (road.OnAir, car.WheelType, car.Node.Position.Y));
    }

    /// <summary>The garage, when one sees all of it.</summary>
    private IDisposable Begin()
    {
        // The order matters: the run is opened, then its game entered, and only then can it be
        // played up to the stage.
        _run.Open();
        var here = _run.Game.Enter();
        _run.PlayTo<C0962PlayStage>();
        _run.Game.Pass(1);
        return here;
    }
}
