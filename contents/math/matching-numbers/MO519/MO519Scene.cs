/*
 * Sets up six rounds in which a car keeps its front wheel and needs a back wheel, so that both
 * make the number in the bubble. Build makes a RepairStage from each row of s_rounds and fills its
 * fields with the car, the driver, the bubble and three loose wheels on a bench. PutOnWheels takes
 * the car's own wheels off and lays numbered ones and a gap in their places. It reads
 * stage.carAnim, so the car must be there before it is called.
 */
namespace Tovana.Contents.Math.MO519;

/// <summary>Six cars have lost their back wheel. The child finds the one that makes the car's number with the front wheel.</summary>
public sealed class MO519Scene : Lecture
{
    private const float CarSize = 1.55f, WheelSize = 175, Apart = 330, BenchY = -415;

    /// <summary>
    /// Wheels must hold Back, once: correctIndex is its position there, and would be -1 without it.
    /// The number in the bubble isn't stored but reckoned, 3 + 2 = 5 for the red car. Ground is the
    /// height at which the car stands before that backdrop.
    /// </summary>
    private static readonly (string Color, SkeletonData Driver, int Front, int Back, int[] Wheels, Backdrop Where, float Ground, string Task, string Result)[] s_rounds =
    [
        ("red", Guests.Get("raccoon"), 3, 2, [4, 2, 1], Backdrops.FarmYard, -290, MO519_SoundKey.kr_mo519_na3_01, MO519_SoundKey.kr_mo519_na3_03),
        ("blue", Guests.Get("rabbit"), 4, 2, [1, 3, 2], Backdrops.FarmYard.In(Season.Autumn), -290, MO519_SoundKey.kr_mo519_na3_02, MO519_SoundKey.kr_mo519_na3_04),
        ("orange", Cast.Bimo, 3, 4, [4, 5, 2], Backdrops.CarPark, -250, MO519_SoundKey.kr_mo519_na3_09, MO519_SoundKey.kr_mo519_na3_05),
        ("purple", Guests.Get("grandmother"), 5, 3, [2, 4, 3], Backdrops.FarmYard.In(Season.Winter), -290, MO519_SoundKey.kr_mo519_na3_10, MO519_SoundKey.kr_mo519_na3_06),
        ("green", Guests.Get("bear"), 4, 5, [3, 5, 6], Backdrops.ConstructionSite, -240, MO519_SoundKey.kr_mo519_na3_11, MO519_SoundKey.kr_mo519_na3_07),
        ("yellow", Cast.Vezo, 6, 4, [4, 3, 5], Backdrops.RaceTrack, -290, MO519_SoundKey.kr_mo519_na3_12, MO519_SoundKey.kr_mo519_na3_08),
    ];

    /// <summary>
    /// Asks Tries with the same values that Build uses for stage.sums; a sum that comes up in
    /// several rounds is listed once.
    /// </summary>
    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => RepairStage.Tries(round.Front, round.Front + round.Back, round.Wheels)).Distinct();

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xBFE8DE));
        foreach (var round in s_rounds)
            scene.Stage<RepairStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.result, stage.leaving, stage.coming) = (round.Task, round.Result, MO519_SoundKey.mo651_08_vroom, MO519_SoundKey.mo408_character_jump_2);
                stage.carAnim = stage.Node.Figure(Vehicles.Get("car"), new(-220, round.Ground), CarSize, order: 10);
                // The skin is chosen before PutOnWheels empties the wheel slots, so that the
                // emptying comes last.
                stage.carAnim.Skeleton.SetSkin(round.Color);
                stage.driver = stage.carAnim.Seat(round.Driver);
                PutOnWheels(stage, round.Front, round.Back);
                stage.bubbleRoot = stage.Node.Picture(Things.SpeechBubble(300, 230), new(500, 190), 230, order: 30).Node;
                stage.bubbleRoot.Words($"{round.Front + round.Back}", new(0, 4), 150, Colors.Ink, order: 31);
                stage.selectRoot = new Node("bench", stage.Node) { LocalPosition = new(0, BenchY, 0) };
                // The places are shuffled, not the wheels: dragObject[i] bears round.Wheels[i],
                // and correctIndex counts on that.
                stage.dragObject = [.. round.Wheels.Zip(Arrange.Row(round.Wheels.Length, Apart).ExShuffle(), (number, at) => Wheel(stage.selectRoot, number, at, order: 40).Add<LoosePiece>())];
                (stage.correctIndex, stage.sums, stage.keepsMistakes) = (Array.IndexOf(round.Wheels, round.Back), RepairStage.Tries(round.Front, round.Front + round.Back, round.Wheels), false);
            });
    }

    private static void PutOnWheels(RepairStage stage, int front, int back)
    {
        var (car, figure) = (stage.carAnim.Node, stage.carAnim.Skeleton);
        // Takes a wheel off the figure and tells where it was. The bone's place is in the figure's
        // own measure, so it is multiplied by CarSize: 100 becomes 155. An unknown slot name
        // throws here.
        Vector2 Take(string wheel)
        {
            figure.FindSlot(wheel)!.Attachment = null;
            return figure.PlaceOf(figure.Data.FindBone(wheel)).Translation * CarSize;
        }
        var (behind, ahead) = (Take("wheel1"), Take("wheel2"));
        // Two gaps lie on the same spot: this one on top, handed to the stage, and a half-clear
        // one beneath it that the stage gets no field for.
        stage.impactImg = car.Picture(Gap, behind, WheelSize, order: 12).Node;
        car.Picture(Gap, behind, WheelSize, order: 11).Color = Color.White.WithAlpha(0.5f);
        stage.resultImgRoot_1 = Wheel(car, front, ahead, order: 13);
        // The back wheel on the car is a node of its own with the right number, apart from the
        // loose one on the bench. It lies above both gaps.
        stage.resultImgRoot_2 = Wheel(car, back, behind, order: 13);
        stage.wheels = [stage.resultImgRoot_1, stage.resultImgRoot_2];
        stage.smogEffect = car.Effect(Particles.Smoke, at: new(stage.carAnim.LocalBounds.Left, 60));
        var place = new Node("car", car) { LocalPosition = new(stage.carAnim.LocalBounds.Center, 0) };
        // The area is 80 wider and higher than the whole car, 40 on each side, so a wheel needn't
        // be dropped right on the gap.
        place.Add<BoxCollider>(area => (area.Size, area.IsTrigger) = (stage.carAnim.LocalBounds.Size + new Vector2(80), true));
        stage.resultTrigger = place.Add<DropPlace>();
    }

    /// <summary>
    /// Drawn once and used for both gaps. Its radius of 96 is less than the wheel's 98, and both
    /// are shown at WheelSize, so a wheel covers it fully.
    /// </summary>
    private static Picture Gap { get; } = Picture.Draw("gap", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(96), Color.Rgb(0x4A4452).WithAlpha(0.45f));
        p.Stroke(Shape.Circle(90), Color.White, 9);
    });

    private static Node Wheel(Node parent, int number, Vector2 at, int order)
    {
        // The colour depends on the number alone, so the loose wheel and the one on the car look
        // the same; the remainder keeps the index inside the list.
        var color = Colors.Eight[number % Colors.Eight.Count];
        var wheel = parent.Picture(Picture.Draw($"wheel {number}", 200, 200, p =>
        {
            p.Fill(Shape.Circle(98), Color.Rgb(0x4A4452));
            p.Fill(Shape.Circle(72), Color.Rgb(0xDDE3EC));
            p.Fill(Shape.Circle(62), color);
        }), at, WheelSize, order).Node;
        wheel.Name = $"wheel {number}";
        wheel.Words($"{number}", new(0, 2), 92, Color.White, order + 1);
        return wheel;
    }
}
