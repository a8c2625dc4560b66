/*
 * Builds five animated power plants as skeleton data, each of them once. The nested Plant gathers
 * one: Part adds a drawing on a bone of its own, in front of the earlier ones, and Make ends the
 * chain with the lamp, the animations "idle", "start" and "work", and the bounds. Parts therefore
 * have to come before Make. The motions name bones by the strings given to Part, so the two must
 * agree. PowerSource offers Wind and Waves to choose from, and PartPictures takes a still from
 * their "work".
 */
namespace Tovana.Contents.Exp;

/// <summary>What makes power without smoke. Each rests with "idle", and makes power with "work"; then a lamp is lit on it. With "start" it moves first, and the lamp follows. All stand on their place.</summary>
internal static class PowerPlants
{
    /// <summary>
    /// The bounds of a plant: x from -160 to 160, and y from 0, where it stands, up to 420. The
    /// pictures of its parts are twice as wide and high.
    /// </summary>
    private const float Width = 320, Height = 420;

    /// <summary>
    /// Static fields are filled from top to bottom, so the colours have to stand above the plants
    /// whose drawings read them.
    /// </summary>
    private static readonly Color s_white = Color.Rgb(0xF4F7FB), s_mast = Color.Rgb(0x8FA9D6), s_blade = Color.Rgb(0xF2654B), s_metal = Color.Rgb(0x8C97AD), s_water = Color.Rgb(0x4FB3E2);

    /// <summary>A wind turbine.</summary>
    public static SkeletonData Wind { get; } = new Plant("wind turbine", new(46, 30))
        .Part("mast", p => p.Solid(Shape.Polygon(new(-9, 306), new(9, 306), new(20, 6), new(-20, 6)), s_mast, 8), Foot(120))
        .Part("blades", static p =>
        {
            // The blades are drawn around the bone at (0, 300), so turning it spins them about the
            // hub. At work it turns by -720 degrees in 4 seconds, two whole turns, and so ends in
            // the position it started from.
            for (var i = 0; i < 3; i++)
                p.At(Craft.Turned(0, 0, i * 120), static p => p.Solid(Shape.Draw(static o => o.Move(-9, 8).Curve(-26, 50, -5, 128).Curve(16, 60, 10, 8).Close()), s_blade, 5));
            p.Solid(Shape.Circle(19), Color.Rgb(0xFFC233), 6);
        }, at: new(0, 300))
        .Make(4, static m => m.Turn("blades", (0, 0, Ease.Linear), (4, -720)));

    /// <summary>A buoy that the waves lift and lower between two posts.</summary>
    public static SkeletonData Waves { get; } = new Plant("wave power plant", new(-98, 262))
        .Part("posts", static p =>
        {
            foreach (var x in new[] { -98, 98 })
                p.Solid(Craft.Box(x, 130, 26, 250, 8), s_metal, 7);
            // Comes after the posts, to lie across them. Its top is at 244 + 17 = 261, and the
            // lamp sits there at 262, over the left post.
            p.Solid(Craft.Box(0, 244, 260, 34, 12), s_metal.Lighter(0.2f), 9);
        })
        .Part("buoy", static p =>
        {
            p.Fill(Craft.Box(0, 96, 14, 130, 6), Colors.Ink.Lighter(0.3f));
            p.Solid(Shape.Draw(static o => o.Move(-70, 26).Curve(-64, -34, 0, -34).Curve(64, -34, 70, 26).Curve(40, 48, 0, 48).Curve(-40, 48, -70, 26).Close()), Color.Rgb(0xFFC233), 12);
            p.Fill(Craft.Box(0, 8, 132, 18, 6), Color.Rgb(0xF2654B));
        }, at: new(0, 84))
        .Part("water", static p =>
        {
            // The water is the last part, so it covers whatever of the buoy dips into it. The
            // lighter wave is the lower one, and leaves a strip of the darker one to be seen above
            // it.
            p.Fill(Wave(0, 62), s_water);
            p.Fill(Wave(20, 40), s_water.Lighter(0.25f));
        })
        .Make(2.4f, static m => m.MoveY("buoy", (0, -20), (1.2f, 54), (2.4f, -20)).Turn("buoy", (0, -7), (0.6f, 0), (1.2f, 7), (1.8f, 0), (2.4f, -7)).MoveY("water", (0, -8), (1.2f, 12), (2.4f, -8)),
            rest: static m => m.MoveY("buoy", (0, 0), (1.2f, 9), (2.4f, 0)).MoveY("water", (0, 0), (1.2f, 4), (2.4f, 0)));

    /// <summary>A solar panel, onto which beams of the sun fall.</summary>
    public static SkeletonData Sun { get; } = new Plant("solar panel", new(0, 40))
        .Part("panel", static p =>
        {
            foreach (var x in new[] { -70, 70 })
                p.Solid(Craft.Box(x, 64, 20, 126, 6), s_metal, 6);
            p.Board(s_white, 8, new(-142, 92), new(106, 92), new(142, 232), new(-106, 232));
            p.Board(Color.Rgb(0x2F5FA8), 2, new(-132, 98), new(100, 98), new(132, 226), new(-100, 226));
            for (var i = 1; i < 4; i++)
                p.Stroke(Shape.Draw(o => o.Move(-132 + (i * 58), 98).Line(-100 + (i * 58), 226)), Color.Rgb(0xA9C8F0), 4);
            // The panel's sides lean by a quarter of the height, so each row starts that much
            // further right. At 140 that is 42 / 4, cut to the whole number 10, and the row runs
            // from -122 to 110.
            foreach (var y in new[] { 140, 184 })
                p.Stroke(Shape.Draw(o => o.Move(-132 + ((y - 98) / 4), y).Line(100 + ((y - 98) / 4), y)), Color.Rgb(0xA9C8F0), 4);
        })
        .Part("beams", static p =>
        {
            // The beams lean to the right and fade out upwards. The last one reaches x = 84 + 236
            // = 320, the very edge of the picture.
            foreach (var x in new[] { -84, 0, 84 })
                p.Fill(Shape.Polygon(new(x - 22, 132), new(x + 22, 132), new(x + 236, 372), new(x + 208, 372)), Paint.Linear(new(0, 132), new(0, 372), Color.Rgb(0xFFE45C, 0.85f), Color.Rgb(0xFFE45C, 0)));
        })
        .Make(2, static m => m.Fade("beams", (0, 0.55f), (1, 1), (2, 0.55f)), waking: "beams");

    /// <summary>A house over a hot spring: its steam drives a machine.</summary>
    public static SkeletonData HotSpring { get; } = new Plant("hot spring power plant", new(-62, 122))
        .Part("steam", Steam, at: new(66, 300))
        .Part("house", static p =>
        {
            // The chimney's top is at 214 + 65 = 279. The steam lies behind it and starts at 300 -
            // 30 = 270, so the puff seems to come up from inside.
            p.Solid(Craft.Box(66, 214, 62, 130, 10), s_metal.Lighter(0.2f), 9);
            p.Fill(Craft.Box(66, 262, 62, 18), Color.Rgb(0xF2654B));
            p.Solid(Craft.Box(0, 112, 244, 132, 16), Color.Rgb(0xF6E3C2), 12);
            p.Solid(Shape.Rounded(10, new(-136, 170), new(136, 170), new(104, 214), new(-104, 214)), Color.Rgb(0x4BA38C), 9);
            p.Fill(Craft.Box(38, 108, 96, 62, 10), Color.Rgb(0x9FD8F2));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(280, 56))), Color.Rgb(0xB98A63));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(190, 32))), s_water);
            p.Fill(Shape.Ellipse(Rect.Around(new(-20, 37), new(90, 14))), s_water.Lighter(0.4f));
        })
        .Make(2.4f, static m => Puff(m), waking: "steam");

    /// <summary>A round tank in which dung and old leaves turn into gas.</summary>
    public static SkeletonData Biogas { get; } = new Plant("biogas plant", new(-30, 76))
        .Part("steam", Steam, at: new(112, 250))
        .Part("dome", static p => p.Solid(Shape.Draw(static o => o.Move(-122, -4).Curve(-118, 92, -30, 112).Curve(58, 92, 62, -4).Close()), Color.Rgb(0x63B553), 12), at: new(0, 130))
        .Part("tank", static p =>
        {
            p.Solid(Craft.Box(112, 134, 34, 214, 8), s_metal, 8);
            p.Fill(Craft.Box(74, 60, 80, 20, 6), s_metal);
            // Covers the foot of the dome, whose bone is at 130. The dome swells from that bone,
            // so its foot stays hidden behind the tank.
            p.Solid(Craft.Box(-30, 76, 196, 124, 14), Color.Rgb(0x5FB8AE), 12);
            p.Fill(Craft.Box(-30, 132, 196, 16, 6), s_white);
            p.Fill(Shape.Draw(static o => o.Move(-152, 8).Curve(-134, 62, -112, 58).Curve(-84, 58, -70, 8).Close()), Color.Rgb(0x8A5A38));
            foreach (var (x, y) in new[] { (-126f, 34f), (-96, 28) })
                p.At(Craft.Turned(x, y, x < -100 ? 40 : -30), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(12, 30))), Colors.Green));
        })
        .Make(2.4f, static m => Puff(m).ScaleY("dome", (0, 0.8f), (1.2f, 1.06f), (2.4f, 0.8f)), waking: "steam");

    /// <summary>
    /// One puff rises by 100, grows and fades. It can't be seen at 0 or at 2.4 seconds, which hides
    /// the jump back down when the animation repeats. These times are fixed, so a plant that uses
    /// it has to give Make 2.4 seconds.
    /// </summary>
    private static MovementBuilder Puff(MovementBuilder m) =>
        m.MoveY("steam", (0, -30, Ease.Linear), (2.4f, 70)).Scale("steam", (0, 0.35f), (2.4f, 1.1f)).Fade("steam", (0, 0), (0.5f, 0.95f), (1.5f, 0.8f), (2.4f, 0));

    private static void Steam(Painter p)
    {
        foreach (var (x, y, size) in new[] { (-20f, -6f, 24f), (18, -8, 27), (0, 16, 28) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White);
    }

    private static Shape Wave(float shift, float top) => Shape.Draw(o =>
    {
        // The shift doesn't move the wave sideways but lowers it: with a shift of 20 and a top of
        // 40 it starts at 20, and its joints lie at 40 - 5 = 35.
        o.Move(-156, 0).Line(-156, top - shift);
        // Four steps of 78 lead from -156 to 156, each with a crest and then a trough.
        for (var x = -156; x < 156; x += 78)
            o.Curve(x + 20, top + 14, x + 39, top).Curve(x + 58, top - 16, x + 78, top - (shift / 4));
        o.Line(156, 0).Close();
    });

    /// <summary>What a mast stands on.</summary>
    private static Action<Painter> Foot(float width) => p => p.Solid(Craft.Box(0, 16, width, 34, 12), s_metal, 9);

    /// <summary>A figure of a few parts, from back to front.</summary>
    private sealed class Plant(string name, Vector2 lamp)
    {
        /// <summary>
        /// Has to be less than the seconds given to Make, so that the lamp lights within "start".
        /// The shortest plant here takes 2.
        /// </summary>
        private const float SecondsToPower = 1;

        private readonly SkeletonBuilder _builder = new(name);

        public Plant Part(string part, Action<Painter> draw, Action<Painter>? also = null, Vector2 at = default)
        {
            // Bone, slot and attachment share one name, so Make can move, show and hide a part by
            // that name alone.
            _builder.Bone(part, null, at.X, at.Y).Slot(part, part, Look($"{name}: {part}", part, p =>
            {
                draw(p);
                also?.Invoke(p);
            }));
            return this;
        }

        /// <param name="waking">The part that is only seen while it works.</param>
        /// <param name="rest">How it moves while it makes no power.</param>
        public SkeletonData Make(float seconds, Action<MovementBuilder> work, string? waking = null, Action<MovementBuilder>? rest = null)
        {
            _builder.Bone("lamp", null, lamp.X, lamp.Y).Slot("lamp", "lamp", Lamp(false), Lamp(true));
            _builder.Animation("idle", seconds, m =>
            {
                m.Show("lamp", (0, "off"));
                // A null attachment empties the slot, so the waking part is gone in "idle"; Work
                // puts it back by its name.
                if (waking is not null)
                    m.Show(waking, (0, null));
                rest?.Invoke(m);
            });
            Work("start", (0, "off"), (SecondsToPower, "on"));
            Work("work", (0, "on"));
            _builder.Data.Bounds = new(-Width / 2, 0, Width, Height);
            return _builder.Data;

            // Both animations move alike and differ only in the lamp: "start" begins with "off"
            // and changes to "on", the names that Lamp gives its two attachments.
            void Work(string name, params (float, string?)[] lamp) => _builder.Animation(name, seconds, m =>
            {
                m.Show("lamp", lamp);
                if (waking is not null)
                    m.Show(waking, (0, waking));
                work(m);
            });
        }

        private static Attachment Lamp(bool isOn) => Look($"lamp of a power plant {isOn}", isOn ? "on" : "off", p =>
        {
            if (isOn)
                p.Fill(Shape.Circle(34), Paint.Radial(default, 34, Color.Rgb(0xFFE45C, 0.9f), Color.Rgb(0xFFE45C, 0)));
            p.Fill(Shape.Circle(17), Colors.Ink.Lighter(0.25f));
            p.Fill(Shape.Circle(12), isOn ? Color.Rgb(0xFFF08A) : Color.Rgb(0x9AA3B5));
        });

        /// <summary>Drawn around the bone, with room on all sides.</summary>
        private static Attachment Look(string picture, string attachment, Action<Painter> draw) =>
            new(attachment, new Sprite(Picture.Draw(picture, 2 * Width, 2 * Height, draw)));
    }
}
