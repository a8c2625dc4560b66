/*
 * Sets up the mission's stages: the plan, three times building, the sailing and the farewell.
 * Build fills the public fields of each stage with the nodes and buttons its Run relies on. The
 * building stages share LayOut, which is told how many parts are already on the ship, so that each
 * stage takes up where the one before ended. Films and beach come from WhaleStory.
 */
namespace Tovana.Contents.Exp.E1062;

/// <summary>Rubbish swims in the sea. The child builds a ship like a whale, wakes it with sunshine, and lets it swallow all.</summary>
[SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(SailingStage)), SoundsOf(typeof(PartStage))]
public sealed class E1062Scene : MissionScene
{
    private const float Ground = -250, ShipSize = 0.84f, Lifted = 34;
    private const int Ship = 10, PartOrder = 110, InFront = 40;

    /// <summary>
    /// Stands in the order of building, and the names are also slots of the ship's skeleton. LayOut
    /// goes by position, so moving a name changes which stage asks for that part.
    /// </summary>
    private static readonly string[] s_parts = ["rake", "sieve", "propeller", "panel", "coat"];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [WhaleStory.HasAPlan, WhaleStory.SeaIsClean];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x8FD0EE), steps: 5);
        scene.Stage<E1062_Beginning>(static stage =>
        {
            WhaleStory.Shipyard.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.hightFive = FilmButton.HighFive(front, Color.Rgb(0xF2CF9B), new(540, -220));
            stage.plan = front.Picture(s_plan, new(-20, -10), 400).Node;
            stage.plan.IsSwitchedOn = false;
            stage.hightFiveEffect = front.Effect(Particles.Confetti, order: 5);
        });
        // The numbers of the three building stages have to join up: 0 + 2 steps, 2 + 1 and 3 + 2
        // make the five of s_parts. A gap would show a part as built that nobody has placed.
        scene.Stage<E1062_WhaleShip_Part1>(static stage => LayOut(stage, 0,
            (E1062_SoundKey.kr_E1062_pong_05, E1062_SoundKey.kr_E1062_pong_06), (E1062_SoundKey.kr_E1062_pong_07, "")));
        scene.Stage<E1062_WhaleShip_Part2>(static stage => LayOut(stage, 2, (E1062_SoundKey.kr_E1062_pong_08, E1062_SoundKey.kr_E1062_bi_02)));
        scene.Stage<E1062_WhaleShip_Part3>(static stage => LayOut(stage, 3,
            (E1062_SoundKey.kr_E1062_pong_09, E1062_SoundKey.kr_E1062_bi_03), (E1062_SoundKey.kr_E1062_pong_10, E1062_SoundKey.kr_E1062_pong_11)));
        scene.Stage<E1062_WhaleShip_Move>(static stage =>
        {
            stage.Node.Add<NextMark>();
            // Plastic, glass and cans take turns, three of each if the lists are long enough.
            // E1062_WhaleShip_Move ties its last remark to piece 9, so both numbers belong
            // together.
            stage.Lay(Backdrops.Sea, [.. Rubbish.Plastic.Zip(Rubbish.Glass, Rubbish.Cans).SelectMany(static kinds => new[] { kinds.First, kinds.Second, kinds.Third }).Take(9)]);
            stage.sunEnergyButton = TouchRing.Add(stage.drive.car.ride.Front.Bone("panel"), new(10, 135), 250, E1062_SoundKey.Pop, PartOrder);
            stage.propellerButton = TouchRing.Add(stage.drive.car.ride.Front.Bone("propeller"), default, 250, E1062_SoundKey.Pop, PartOrder);
            // Hangs on the bone of the coat to move along with it, one order below the touch rings
            // so as not to cover them.
            stage.eyelid = stage.drive.car.ride.Front.Bone("coat").Picture(s_eyelid, new(324, 240), 117, PartOrder - 1).Node;
            TalkingFriend.Add(stage.bimoAni, "sit", "sit_talk");
            stage.sunAni = Sunbeams.Add(stage.Node, Backdrops.Sea);
        });
        scene.Stage<E1062_Ending>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.ending = FennikLastTalk.Add(stage.Node, Cast.Dodu, Color.Rgb(0x8FD0EE));
        });
    }

    /// <summary>The ship stands on the beach, as far as it is built, and the next parts come one by one.</summary>
    private static void LayOut(ShipyardStage stage, int built, params (string Question, string Praise)[] steps)
    {
        stage.Node.Add<NextMark>();
        WhaleStory.Shipyard.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Dodu, new(-590, Ground - 60), 1.15f, order: InFront);
        TalkingFriend.Add(stage.hero);
        var ship = stage.ship = stage.Node.Ride(OpenVehicles.WhaleShip(), new(60, Ground + Lifted), ShipSize, Ship);
        ship.Seat(Cast.Dozo, 0);
        ship.Seat(Cast.Bimo, 1);
        // Order 39 puts it before the ship at 10 and behind Dodu at 40.
        stage.Node.Picture(s_cradle, new(30, Ground + 8), 90, InFront - 1);
        var bench = Bench.Add(stage.Node, new(60, -530), new(420, 120), Colors.Wood);
        // Index comes before Skip, so i remains the position in s_parts: with built = 3 the first
        // part is the panel, i is 3, and it takes steps[0].
        foreach (var (i, slot) in s_parts.Index().Skip(built))
        {
            // Parts of later stages come off the ship: with built = 0 and two steps, rake and
            // sieve are offered, while propeller, panel and coat are hidden.
            if (i >= built + steps.Length)
            {
                ship.Front.Skeleton.SetAttachment(slot, null);
                continue;
            }
            var place = PartPlace.Of(ship.Front, slot, PartOrder);
            var (question, praise) = steps[i - built];
            stage.Offer(new(place, question, praise), bench, 0, (place.Part, null));
        }
    }

    private static readonly Picture s_plan = Picture.Draw("plan of a whale ship", 560, 400, static p =>
    {
        var ship = OpenVehicles.WhaleShip().Front.ToPicture();
        p.Draw(Things.Blueprint(560, 400), Rect.Around(default, new(560, 400)));
        // The ship becomes 470 wide on the sheet of 560, and its height shrinks or grows in the
        // same ratio.
        p.Draw(ship, Rect.Around(default, ship.Size * 470 / ship.Size.X));
    });

    /// <summary>Hides the eye of the whale, as it sleeps.</summary>
    private static readonly Picture s_eyelid = Picture.Draw("eyelid of a whale", 76, 80, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(64, 72))), Color.Rgb(0x4A9BE0));
        p.Stroke(Shape.Draw(static o => o.Move(-26, -4).Curve(-14, -22, 14, -22, 26, -4)), Colors.Ink, 8);
    });

    /// <summary>What a ship stands on as long as it isn't in the water.</summary>
    private static readonly Picture s_cradle = Picture.Draw("cradle of a ship", 620, 90, static p =>
    {
        p.Solid(Craft.Box(0, -22, 600, 22, 6), Colors.Wood.Darker(0.2f), 7);
        foreach (var x in new[] { -200, 200 })
            p.Solid(Shape.Rounded(8, new(x - 70, -40), new(x + 70, -40), new(x + 48, 34), new(x - 48, 34)), Colors.Wood, 9);
    });
}
