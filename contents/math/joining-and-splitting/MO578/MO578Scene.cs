using static Tovana.Contents.Math.MO578.Scripts.MO578_SoundKey;

namespace Tovana.Contents.Math.MO578;

/// <summary>Twenty cookies have cooled down and go into three boxes. Later one box keeps its number to itself.</summary>
public sealed class MO578Scene : JoiningScene
{
    private const int Baked = 20;
    private const float CookieSize = 100;

    private static readonly Picture s_cookie = Pictures.Get("cookie");

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Baked);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFDDB0));
        scene.DragsFrom(30);
        Bake(scene, Backdrops.Kitchen, Color.Rgb(0xF0C48E), [Cast.Vezez, Cast.Komi, Cast.Dodu], kr_mo578_na7_01, Halfway);
        Bake(scene, Backdrops.Castle.In(Season.Winter), Color.Rgb(0xD8B7E0), [Guests.Get("princess"), Guests.Get("dwarf"), Guests.Get("snowman")], Again, HalfwayInCastle);
        Hide(scene, Backdrops.Cafe, Guests.Get("shopkeeper"), [5, 3, 4], [2, 5], kr_mo578_na7_03, kr_mo578_na7_04, kr_mo578_na7_05, kr_mo578_na7_06, kr_mo578_na7_07);
        Hide(scene, Backdrops.Park.In(Season.Spring), Guests.Get("grandmother"), [6, 4, 5], [3, 6], kr_mo578_na7_08, kr_mo578_na7_09, kr_mo578_na7_10_01, kr_mo578_na7_11, kr_mo578_na7_12);
        Hide(scene, Backdrops.DinosaurLand, Cast.Dozo, [6, 2, 4], [1, 4], Dinosaur, kr_mo578_na7_13, kr_mo578_na7_05, kr_mo578_na7_06, kr_mo578_na7_14);
        Hide(scene, Backdrops.Space, Guests.Get("robot"), [7, 6, 5], [4, 8], Robot, kr_mo578_na7_15, kr_mo578_na7_16, kr_mo578_na7_17, kr_mo578_na7_18);
    }

    private static void Bake(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData[] friends, string story, string halfway) =>
        scene.Stage<DivideStage>(stage =>
        {
            (stage.slide, stage.story, stage.task, stage.halfway, stage.whole, stage.showsAmounts) = (mo614_14_ovenopen01, story, kr_mo578_na7_02, halfway, Twenty, true);
            where.AddTo(stage.Node);
            Parts(stage, table, friends, CookieBoxes.Make, Baked, room: Baked, spot: 52, CookieSize, tagAt: 0.37f);
            stage.tray = OnLegs(stage.Node.Picture(CookieBoxes.Tray, new(0, TrayY), order: TrayOrder));
            stage.pieces = [.. Arrange.Rows(Baked, 2, new(106, 96)).Select(at => Cookie(stage.tray, at, TrayOrder + 1))];
        });

    private static void Hide(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, SkeletonData baker, int[] cookies, int[] wrong, string opening, string first, string last, string question, string result) =>
        scene.Stage<MO578_HiddenPartStage>(stage =>
        {
            const float Apart = 375;
            (stage.opening, stage.first, stage.last, stage.question, stage.result, stage.wrong) = (opening, first, last, question, result, wrong);
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(Color.Rgb(0xF3D2A2), TableOrder);
            stage.baker = stage.Node.Figure(baker, new(-560, -210), height: 560, order: FriendOrder);
            stage.parts = [.. Arrange.Row(cookies.Length, Apart).Select((at, i) => PartBox.Add(stage.Node, CookieBoxes.Make(PartColors[i]), at + new Vector2(90, -110), 350, 66, CookieSize, PartOrder, tagAt: 0.37f))];
            foreach (var (part, count) in stage.parts.Zip(cookies))
            {
                part.Node.Area(new(Apart - 20, 380));
                for (var i = 0; i < count; i++)
                    part.Fill(Cookie(part.Box.Node, default, order: 0));
            }
            stage.whole = stage.Node.Picture(Things.Card("", Colors.Orange, 330, 170), new(90, 300), 190, TrayOrder).Node;
            stage.whole.Picture(s_cookie, new(-85, 0), 120, TrayOrder + 1);
            stage.whole.Words($"{cookies.Sum()}", new(60, 0), 120, Colors.Ink, TrayOrder + 1);
            stage.tray = NumberTray.Add(stage.Node, wrong.Length + 1);
        });

    private static LoosePiece Cookie(Node parent, Vector2 at, int order) => parent.Picture(s_cookie, at, CookieSize, order).Node.Add<LoosePiece>();
}
