using Tovana.Contents.Math.MN644.Scripts;

namespace Tovana.Contents.Math.MN644;

/// <summary>Numbers fall into tens and ones: first those of things, then those on signs and cars.</summary>
[SoundsOf(typeof(HandWritingScene))]
public sealed class MN644Scene : Lecture
{
    private const int Ten = 10;
    private const float TensX = -370, OnesX = 80, ButtonsX = 470, PadsY = -262, GroupY = 190, LedgeY = -26, LedgeHeight = 100, BridgeHeight = 640, BundleItem = 46, SingleItem = 104;

    private static readonly Vector2 s_pad = new(400, 376);

    private static readonly (int Number, Backdrop Place, string Thing, string Explanation)[] s_things =
    [
        (24, Backdrops.FarmYard, "front-facing baby chick", MN644_SoundKey.kr_mn644_na2_24),
        (37, Backdrops.Garden, "lady beetle", MN644_SoundKey.kr_mn644_na2_29),
        (48, Backdrops.IceFloes, "penguin", MN644_SoundKey.kr_mn644_na2_34),
    ];

    private static readonly (int Number, Backdrop Place, SkeletonData Bearer, string Task, string Explanation)[] s_numbers =
    [
        (42, Backdrops.Playground, Cast.Vuda, MN644_SoundKey.kr_mn644_na2_36, MN644_SoundKey.kr_mn644_na2_38),
        (74, Backdrops.Beach, Cast.Rudov, MN644_SoundKey.kr_mn644_na2_36, MN644_SoundKey.kr_mn644_na2_43),
        (62, Backdrops.Sea, Vehicles.Get("car"), MN644_SoundKey.kr_mn644_na2_47, MN644_SoundKey.kr_mn644_na2_49),
        (97, Backdrops.Treetops.At(Daytime.Evening), Vehicles.Get("bus"), MN644_SoundKey.kr_mn644_na2_47, MN644_SoundKey.kr_mn644_na2_54),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9).SelectMany(static digit => new[] { digit, digit * Ten }).Concat(s_numbers.Select(static round => round.Number));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var (index, round) in s_things.Index())
            if (index == 0)
                scene.Stage<MN644_Intro>(stage => Lay(stage, round));
            else
                scene.Stage<MN644_Stage>(stage => Lay(stage, round));
        foreach (var round in s_numbers)
            scene.Stage<MN644_SecondStage>(stage =>
            {
                Furnish(stage, round.Number, round.Place, round.Explanation);
                stage.taskKey = round.Task;
                stage.drivesAway = round.Task == MN644_SoundKey.kr_mn644_na2_47;
                if (stage.drivesAway)
                    stage.Node.Picture(s_bridge, new(0, LedgeY - ((BridgeHeight - LedgeHeight) / 2)), order: 5);
                else
                    stage.Node.Picture(s_ledge, new((TensX + OnesX) / 2, LedgeY), order: 5).OnPosts();
                stage.bearer = new Node("bearer", stage.Node) { LocalPosition = new((TensX + OnesX) / 2, LedgeY + 44, 0) };
                stage.character = stage.bearer.Figure(round.Bearer, new(stage.drivesAway ? 0 : -150, 0), height: stage.drivesAway ? 320 : 420, order: 10);
                var sign = stage.drivesAway ? Things.Card("", Colors.Ink, 230, 140) : Things.Sign("");
                var at = stage.drivesAway ? new Vector2(-40, 110) : new(130, 170);
                stage.bearer.Picture(sign, at, stage.drivesAway ? sign.Size.Y : 360, order: 20);
                stage.bearer.Numeral(round.Number, stage.drivesAway ? at : at + new Vector2(0, 88), 106, Colors.Ink, order: 21);
                stage.tensGroup = [stage.Node.Bundle(s_one, Ten, new(TensX, LedgeY), 28, Colors.Orange, order: 45).Node];
                stage.onesGroup = [stage.Node.Bundle(s_one, 1, new(OnesX, LedgeY), 46, Colors.Blue, order: 45).Node];
            });
    }

    /// <summary>Tens in bundles above their place, and the others above the place of the ones.</summary>
    private static void Lay(MN644_TensAndOnesStage stage, (int Number, Backdrop Place, string Thing, string Explanation) round)
    {
        Furnish(stage, round.Number, round.Place, round.Explanation);
        stage.Node.Picture(s_board, new((TensX + OnesX) / 2, GroupY - 10), order: 5).OnPosts();
        var thing = Pictures.Get(round.Thing);
        var (tens, ones) = (round.Number / Ten, round.Number % Ten);
        stage.tensGroup = [.. Enumerable.Range(0, tens).Select(i => stage.Node.Bundle(thing, Ten, new(TensX, GroupY + ((((tens - 1) / 2f) - i) * 108)), BundleItem, Colors.Orange, order: 10).Node)];
        stage.onesGroup = [.. Enumerable.Range(0, ones).Select(i => stage.Node.Picture(thing, new(OnesX + (((i % 3) - 1) * 122), GroupY + ((((ones - 1) / 3 / 2f) - (i / 3)) * 122)), SingleItem, order: 10).Node)];
    }

    private static void Furnish(MN644_TensAndOnesStage stage, int number, Backdrop place, string explanation)
    {
        place.AddTo(stage.Node);
        (stage.number, stage.explanationKey) = (number, explanation);
        var node = new Node("pads", stage.Node);
        stage.pads = node.Add<MN644_Pads>(pads =>
        {
            (pads.tens, pads.ones) = (Place(node, "tens", TensX, Colors.Orange), Place(node, "ones", OnesX, Colors.Blue));
            (pads.inputKeyPadButton, pads.inputWriteButton, pads.eraserButton, pads.successButton) = node.WritingButtons(new(ButtonsX, -110), new(ButtonsX, -240), new(ButtonsX, -390));
        });
    }

    private static MN644_Place Place(Node pads, string name, float x, Color color)
    {
        var node = new Node(name, pads) { LocalPosition = new(x, PadsY, 0) };
        return node.Add<MN644_Place>(place => (place.write, place.keys) = (node.Pad(default, s_pad, color), node.DigitKeys(default, color)));
    }

    /// <summary>Whoever has a number stands on it.</summary>
    private static readonly Picture s_ledge = Picture.Draw("ledge", 900, LedgeHeight, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(890, 92)), 24), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), new(890, 78)), 20), Colors.Wood);
    });

    /// <summary>Cars come over a long bridge, whose piers stand deep below and beside the pads.</summary>
    private static readonly Picture s_bridge = Picture.Draw("long bridge", Backdrop.Width, BridgeHeight, static p =>
    {
        const float Pier = 700, Half = Backdrop.Width / 2;
        var (stone, deck) = (Color.Rgb(0xB9A79B), (BridgeHeight / 2) - LedgeHeight);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Box(Rect.FromEdges((side * Pier) - 52, -BridgeHeight / 2, (side * Pier) + 52, deck)), stone.Darker(0.14f));
            p.Fill(Shape.Box(Rect.FromEdges((side * Pier) - 52, -BridgeHeight / 2, (side * Pier) + 14, deck)), stone);
            // It widens below the road.
            p.Fill(Shape.Draw(o => o.Move((side * Pier) - 190, deck).Curve((side * Pier) - 60, deck - 20, (side * Pier) - 52, deck - 120)
                .Line((side * Pier) + 52, deck - 120).Curve((side * Pier) + 60, deck - 20, (side * Pier) + 190, deck).Close()), stone.Darker(0.07f));
        }
        p.Fill(Shape.Box(Rect.FromEdges(-Half, deck, Half, BridgeHeight / 2)), stone.Darker(0.25f));
        p.Fill(Shape.Box(Rect.FromEdges(-Half, deck + 14, Half, BridgeHeight / 2)), stone);
        p.Fill(Shape.Box(Rect.FromEdges(-Half, (BridgeHeight / 2) - 22, Half, BridgeHeight / 2)), Color.Rgb(0x7A8097));
    });

    /// <summary>What things are shown on.</summary>
    private static readonly Picture s_board = Picture.Draw("board for tens and ones", 920, 520, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(910, 506)), 40), Colors.Wood);
        p.Fill(Shape.Box(Rect.Around(default, new(878, 474)), 28), Color.Rgb(0xE9F5DF));
    });

    private static readonly Picture s_one = Picture.Draw("a single block", 100, 100, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(92)), 20), Colors.Ink.Lighter(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), new(76, 72)), 14), Colors.Yellow);
    });
}
