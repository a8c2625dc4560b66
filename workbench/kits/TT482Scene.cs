/*
 * Shows small helpers for sorting, remembering, placing and measuring by applying them to things
 * on the stage and telling the result. The sorters share one generic method, and ShowNest builds
 * on it. ShowCorners and ShowShortForms keep a local function that runs once at the start and
 * again from a drag or a button, so the first view and later ones come from the same code.
 * ShowPhoto owns the textures it takes and disposes the one on show when the next one comes.
 */
using System.Globalization;
using Tovana.Common.Extensions.Selk;
using Utility = Tovana.Modules.Common.Selk.Utility;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT482Scene : KitScene
{
    private const float Apart = 300;

    private static readonly Vector2 s_middle = new(200, 0);

    public override string Title => "Toolbox: what lies in front, where things were, and how large they are";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("RendererLayerSorter", static stage => ShowSorter<RendererLayerSorter>(stage, "Who stands lower stands in front.")),
        ("ScaleSorter", static stage => ShowSorter<ScaleSorter>(stage, "The higher one hangs, the larger it is.")),
        ("ZLayerSorter", static stage => ShowSorter<ZLayerSorter>(stage, "The higher one stands, the farther away it is.")),
        ("PlavoParentLayerFollower", ShowNest),
        ("MemorizerFactory", ShowMemory),
        ("Utility", ShowEdges),
        ("ColliderUtility", ShowCorners),
        ("SizeFitUtils", ShowSizes),
        ("RectTransformExtension", ShowMargins),
        ("DwermUtils", ShowPhoto),
        ("short forms", ShowShortForms),
    ];

    private static void ShowSorter<T>(KitStage stage, string rule) where T : LayerSorterBase, new()
    {
        foreach (var (i, name) in new[] { "deciduous tree", "house", "evergreen tree" }.Index())
        {
            // The things go up in steps to the right, from (30, -120) over (200, 0) to (370, 120),
            // so they differ in height, by which the rules rank them.
            var thing = stage.Thing(name, s_middle.X + ((i - 1) * 170), (i - 1) * 120, 330);
            thing.Add<DragObject>();
            thing.Add<T>().OnSortingOrderChange += rank => stage.Text = string.Create(CultureInfo.InvariantCulture, $"The {name} has the rank {rank:0.##}.");
        }
        stage.Text = $"{rule} Pull one of them.";
    }

    /// <summary>The bird belongs to the first tree, and not to whoever stands before that.</summary>
    private static void ShowNest(KitStage stage)
    {
        // This has to come first: it lays the trees, and without it Find has no sorter to return.
        ShowSorter<RendererLayerSorter>(stage, "The owl stays before its tree.");
        var tree = stage.Table.Find<RendererLayerSorter>()!.Node;
        tree.Picture(Pictures.Get("owl"), new(60, 60), 110).Node.Add<PlavoParentLayerFollower>(own => (own.orderOffset, own.targetRenderer) = (1, tree.Get<Renderer>()!));
    }

    private static void ShowMemory(KitStage stage)
    {
        // Set before the memorizers are made, because the one for the words takes the text as it
        // is at that moment.
        stage.Text = "It remembers how everything was.";
        var rabbit = stage.Thing("rabbit", s_middle.X);
        rabbit.Add<DragObject>();
        (string Name, IMemorizer Memory)[] parts =
        [
            ("place", MemorizerFactory.PositionMemorizer(rabbit)),
            ("turn", MemorizerFactory.RotationMemorizer(rabbit)),
            ("size", MemorizerFactory.ScaleMemorizer(rabbit)),
            ("words", new Memorizer<string>(stage.Text, words => stage.Text = words)),
        ];
        // The place is shifted from where the rabbit is, so each press moves it on, while turn and
        // size get fixed values that a second press leaves alike.
        stage.Button("change it", () =>
        {
            (rabbit.Position, rabbit.LocalAngles, rabbit.LocalScale) = (rabbit.Position + new Vector3(150, 100, 0), new(0, 0, 40), new(1.5f));
            stage.Text = "Nothing is as it was.";
        });
        foreach (var (name, memory) in parts)
            stage.Button($"its {name} again", memory.Reset);
        var (all, changes) = (MemorizerFactory.TransformMemorizer(rabbit), new SerialDisposable().AddTo(stage.Table));
        // A SerialDisposable disposes what it held when it gets something new. That disposal puts
        // the rabbit back, and the new one is ready for the next press; the table's end disposes
        // the last.
        changes.Disposable = all.ToDisposable();
        stage.Button("all of the rabbit again", () => changes.Disposable = all.ToDisposable());
    }

    private static void ShowEdges(KitStage stage)
    {
        var fish = stage.Thing("fish");
        var area = Utility.GetWorldBoundRect();
        // With an area of 1920 by 1080 around the origin, right gives (960, 0). The side is passed
        // on too, so that the fish's edge and not its middle comes to lie there.
        foreach (var side in Utility.Directions)
            stage.Button($"{side}", () => Utility.SetObjectPositionWithAnchor(fish, fish.Get<Collider>(), (area.Center + (side.ExToVector() * area.Size / 2)).To3F(), side));
        stage.Button("look to the other side", () => fish.LocalScale *= new Vector3(-1, 1, 1));
        // A fish that was mirrored has a negative x scale, so a plain growth to 1.6 would turn it
        // round.
        stage.Button("grow, and keep looking there", () => Utility.DoScaleRemainDirection(fish, 1.6f, 0.5f));
        fish.Add<DragObject>().OnDragEvent += (pointer, _) =>
        {
            // Fresh at each event, as ref arguments keep their old value if the check does not
            // write them. Only beyond is read afterwards.
            var (beyond, edge) = (EDirection.None, Vector3.Zero);
            Utility.CheckObjectOutOfBound(fish, area, ref beyond, ref edge);
            stage.Text = beyond == EDirection.None ? $"The finger is at {Utility.ConvertScreenToWorld(pointer.Position).AsVector2():0}." : $"It swims off the screen: {beyond}.";
        };
        stage.Text = "All of it is seen at each edge.";
    }

    private static void ShowCorners(KitStage stage)
    {
        var (cloud, kite) = (stage.Thing("cloud", 450), stage.Thing("kite"));
        var marks = new Dictionary<EDirection, Vector2>();
        var stars = Enumerable.Range(0, 4).Select(_ => stage.Table.Picture(Pictures.Get("star"), default, 50, order: 20).Node).ToArray();
        kite.Add<DragObject>().OnDragEvent += (_, _) => Mark();
        Mark();

        void Mark()
        {
            ColliderUtility.GetAllBoundPoints(kite.Get<Collider>(), marks);
            foreach (var (star, corner) in stars.Zip(marks.Values))
                star.Position = corner.To3F();
            stage.Text = ColliderUtility.ExistOverlapCollider(kite.Get<Collider>()!) ? "It touches the cloud." : "Nothing touches it. Pull it to the cloud.";
        }
    }

    private static void ShowSizes(KitStage stage)
    {
        var frame = stage.Board.Panel(Colors.Wood.Lighter(0.5f), 20, "Frame").Place(Corner.Middle, s_middle, new(700, 300)).Rect;
        var picture = stage.Board.Image(new Sprite(Things.Card("7", Colors.Blue))).Place(Corner.Middle, s_middle, new(150, 180)).Rect;
        foreach (var axis in Enum.GetValues<SizeFitUtils.EFitAxisType>())
            stage.Button($"{axis}", () => SizeFitUtils.FitTheSizeWidthSizeDelta(picture, frame, axis));
    }

    private static void ShowMargins(KitStage stage)
    {
        // The margins equal the starting values of the sliders below, so that the first touch of a
        // slider doesn't make the panel jump.
        var panel = stage.Board.Panel(Colors.Blue.Lighter(0.4f), 30).Fill(Apart * 2, Apart, Apart, Apart).Rect;
        stage.Slide("left", 0, 900, Apart * 2, panel.ExSetLeft);
        stage.Slide("right", 0, 900, Apart, panel.ExSetRight);
        stage.Slide("top", 0, 500, Apart, panel.ExSetTop);
        stage.Slide("bottom", 0, 500, Apart, panel.ExSetBottom);
    }

    private static void ShowPhoto(KitStage stage)
    {
        var nodding = stage.Thing("sunflower", size: 300).Pulse(1.5f, 4, 20);
        var album = new Node("album", stage.Table) { LocalPosition = new(500, 0, 0) }.Add<SpriteRenderer>(static photo => photo.SortingOrder = 20);
        stage.Button("take a picture", () => Put(DwermUtils.GetSpriteFromCamera(stage.Game.Screen.MainCamera!)));
        stage.Button("a darker copy", () => Copy(TextureExtension.ExToTexture2D, static part => (byte)(part / 2)));
        stage.Button("a copy in wrong colours", () => Copy(TrovikTextureUtility.TextureToTexture2D, static part => (byte)(255 - part)));
        stage.Button("hold the flower still", () => nodding.ExKillIfActive(complete: true));

        // Works on the picture now in the album, so copies build on one another: halving takes 200
        // to 100 and then 50, while two turns of wrong colours give 200, 55 and 200 again. Before
        // the first photo it does nothing.
        void Copy(Func<Texture, Texture> take, Func<byte, byte> paint)
        {
            if (album.Sprite?.Texture is not { } photo)
                return;
            var copy = take(photo);
            copy.SetPixels(Array.ConvertAll(copy.GetPixels(), pixel => new Pixel(paint(pixel.R), paint(pixel.G), paint(pixel.B), pixel.A)));
            Put(new(copy));
        }

        // Disposes the texture on show before it takes the new one. A new photo must therefore
        // have a texture of its own, which Copy gets from take before it calls this.
        void Put(Sprite photo)
        {
            album.Sprite?.Texture?.Dispose();
            (album.Sprite, album.Size) = (photo, new(640, 360));
        }
    }

    private static void ShowShortForms(KitStage stage)
    {
        var sheet = stage.Board.Text("", 36).Place(Corner.Middle, s_middle, new(1100, 600));
        var words = stage.Board.TextField(Palette.Violet, "1,2,1,2").Place(Corner.Middle, s_middle + new Vector2(0, 300));
        var (near, corner) = (stage.Game.Screen.MainCamera!, Utility.GetWorldBoundRect().Size / 2);
        var far = new Node("far eye", stage.Table).Add<Camera>(far => (far.Size, far.Enabled) = (2 * near.Size, false));
        stage.Text = "Write numbers, with commas between them.";
        stage.Button("what can be said of them?", Tell);
        Tell();

        void Tell()
        {
            // Anything but digits and commas gives an empty list, and so does an empty part, as in
            // "1,,2", "1," or an empty field.
            var numbers = words.Text.All(static letter => char.IsAsciiDigit(letter) || letter == ',') && !words.Text.Split(',').Contains("") ? words.Text.ExSplitToIntArray(',') : [];
            // For 1,2,1,2 the first 2 has index 1 and so place 2. The bytes of é are 195 and 169,
            // which are -61 and -87 when signed. The helpers with New in their names give back a
            // changed copy: (1, 2, 3, 9) and a size of 3 by 1.
            sheet.Text = string.Join('\n',
            [
                $"{numbers.Length} numbers; {(CodingUtils.IsExistRepeatPattern(numbers) ? "a loop would say the same" : "no loop in them")}",
                $"the first 2 has the place {new LinkedList<int>(numbers).ExIndexOf(2) + 1}",
                "a capital for each word: ".ExToCapitalize(' ') + "the little prince".ExToCapitalize(' '),
                $"as signed bytes: {string.Join(' ', MemoryUtils.ByteArrayToSbyteArray(System.Text.Encoding.UTF8.GetBytes("é")))}",
                string.Create(CultureInfo.InvariantCulture, $"thousandths of a second since 1970: {TimeUtils.SystemTimeInMilliseconds:0}"),
                $"the corner of the screen: {corner:0}, and for a camera that sees twice as much: {near.ExToCameraWorldPosition(far, corner.To3F()).AsVector2():0}",
                $"(1, 2, 3, 4) with another end: {new Vector4(1, 2, 3, 4).ExNewW(9)}; (-1, 2) without signs: {new Vector2(-1, 2).ExAbs()}; a square that was made wider: {Rect.Around(default, Vector2.One).ExNewWidth(3).Size}",
                $"the text field stands at {words.Node.World.ExGetPosition():0}, and one step higher it would be at {words.Node.World.ExNewPosition(words.Node.Position + Vector3.UnitY).ExGetPosition():0}",
            ]);
        }
    }
}
