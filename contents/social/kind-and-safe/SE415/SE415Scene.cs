using Tovana.Contents.Social.SE415.Scripts;

namespace Tovana.Contents.Social.SE415;

/// <summary>A box, a band, a cart and a boat: what one can't do alone, friends can do together.</summary>
public sealed class SE415Scene : Lecture
{
    private const float Ground = -330, Slope = 13, BoxHeight = 210, Size = 1.1f;
    private const int Order = 20;

    /// <summary>Where the hill begins, and its top.</summary>
    private static readonly Vector2 s_hillFoot = new(-700, -400), s_hillTop = new(420, -400 + (1120 * MathF.Tan(Slope * MathF.PI / 180)));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF4DDB0));
        scene.Stage<BoxStage>(static stage =>
        {
            Backdrops.Park.In(Season.Autumn).AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Dozo, new(-640, Ground), Size, Order);
            stage.box = stage.Node.Picture(Pictures.Get("package"), new(-450, Ground + (BoxHeight / 2)), BoxHeight, Order - 1).Node;
            stage.way = 300;
            stage.helpers = [Stand(stage, Cast.Bimo, new(520, Ground))];
            // From behind the box to where one can take hold of it.
            stage.place = Place(stage.Node, new(45, Ground), (-785, 140), 420, static _ => default);
            (stage.question, stage.stays) = (SE415_SoundKey.narr_3, SE415_SoundKey.BoxStays);
        });
        scene.Stage<BandStage>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Vezez, new(-560, -290), Size, Order);
            stage.hero.Hold(Pictures.Get("accordion"), 130);
            (SkeletonData Who, string Plays)[] band = [(Cast.Rudov, "drum"), (Cast.Dodu, "flute"), (Cast.Komi, "maracas")];
            foreach (var ((who, plays), spot) in band.Zip(Game.Current.Random.Shuffle(Arrange.Row(3, 300))))
            {
                var musician = Stand(stage, who, new(spot.X + 60, -520), 0.85f);
                musician.Hold(Pictures.Get(plays), 120);
                stage.helpers.Add(musician);
            }
            stage.place = Place(stage.Node, new(60, -290), (-760, 500), 420, static i => new((i - 1) * 300, 0));
            (stage.question, stage.stays) = (SE415_SoundKey.narr_10, SE415_SoundKey.BandStays);
        });
        scene.Stage<HillStage>(static stage =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(stage.Node);
            stage.Node.Picture(s_hill, default, s_hill.Size.Y, Order - 5);
            stage.team = new Node("team", stage.Node) { LocalPosition = new(OnSlope(0.42f), 0), LocalAngles = new(0, 0, Slope) };
            stage.cart = stage.team.Ride(OpenVehicles.Cart(2, Colors.Red), new(150, 0), 0.85f, Order + 2);
            stage.team.Picture(Pictures.Get("watermelon"), new(150, 190), 190, Order + 1);
            stage.hero = stage.team.Figure(Cast.Vezo, new(-130, 0), 0.95f, Order + 4);
            stage.helpers = [Stand(stage, Cast.Vovev, new(330, -500), 0.95f), Stand(stage, Cast.Zerodavi, new(590, -500), 0.95f)];
            stage.place = Place(stage.team, new(-330, 0), (-180, 660), 440, static i => new(90 - (i * 170), 0));
            stage.place.TakesAlong = true;
            (stage.halfway, stage.top) = (OnSlope(0.62f), s_hillTop);
            (stage.question, stage.stays) = (SE415_SoundKey.narr_15, SE415_SoundKey.CartStays);
        });
        scene.Stage<BoatStage>(static stage =>
        {
            Backdrops.Sea.AddTo(stage.Node);
            stage.Node.Picture(s_jetty, new(-620, -330), s_jetty.Size.Y, Order);
            stage.boat = stage.Node.Ride(OpenVehicles.Boat(3, Colors.Yellow), new(90, -330), 1, Order + 3);
            stage.hero = stage.boat.Seat(Guests.Get("girl"), 0);
            stage.helpers = [Stand(stage, Guests.Get("boy"), new(-590, -235), 0.95f).WearLifeJacket(), Stand(stage, Cast.Ziri, new(-380, -235), 0.95f).WearLifeJacket()];
            stage.place = Place(stage.boat.Node, new(60, 0), (-400, 340), 460, i => stage.boat.Seats[i + 1].LocalPosition.AsVector2());
            (stage.question, stage.stays) = (SE415_SoundKey.narr_19, SE415_SoundKey.BoatStays);
        });
        scene.CountsOpening();
    }

    private static SkeletonRenderer Stand(SE415_Stage stage, SkeletonData who, Vector2 feet, float size = Size)
    {
        var friend = stage.Node.Figure(who, feet, size, Order + 4);
        var area = friend.LocalBounds;
        friend.Node.Area(area.Size, area.Center);
        friend.Skeleton.ScaleX = feet.X > 0 ? -1 : 1;
        return friend;
    }

    /// <summary>Where helpers are brought: it reaches as far as what the words name.</summary>
    /// <param name="foot">Where the first one stands, or the middle of all.</param>
    /// <param name="reach">How far it goes from there to the left and to the right.</param>
    private static DropPlace Place(Node parent, Vector2 foot, (float Left, float Right) reach, float height, Func<int, Vector2> spot)
    {
        var node = new Node("place", parent) { LocalPosition = new(foot, 0) };
        node.Area(new(reach.Right - reach.Left, height), new((reach.Left + reach.Right) / 2, height / 2));
        return node.Add<DropPlace>(place => place.Spot = spot);
    }

    private static Vector2 OnSlope(float share) => Vector2.Lerp(s_hillFoot, s_hillTop, share);

    private static readonly Picture
        s_hill = Picture.Draw("steep hill", 2400, 1080, static p =>
        {
            var hill = Shape.Draw(static o => o.Move(s_hillFoot.X - 200, s_hillFoot.Y - 46).Line(s_hillTop.X, s_hillTop.Y).Line(1200, s_hillTop.Y).Line(1200, -540).Line(-1200, -540).Line(-1200, s_hillFoot.Y - 46).Close());
            p.Fill(hill, Color.Rgb(0x7CC45C));
            p.Stroke(Shape.Draw(static o => o.Move(s_hillFoot.X - 200, s_hillFoot.Y - 46).Line(s_hillTop.X, s_hillTop.Y).Line(1200, s_hillTop.Y)), Color.Rgb(0x96D873), 22);
        }),
        s_jetty = Picture.Draw("jetty", 680, 260, static p =>
        {
            foreach (var x in new[] { -250, 0, 250 })
                p.Solid(Craft.Box(x, -30, 34, 190, 8), Colors.Wood.Darker(0.2f), 6);
            p.Solid(Craft.Box(0, 88, 670, 40, 8), Colors.Wood, 7);
        });
}
