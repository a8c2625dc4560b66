namespace Tovana.Contents.Social.SE414;

/// <summary>An apple and a sandwich for two, then a pizza and a cake for four.</summary>
public sealed class SE414Scene : Lecture
{
    private const float PlateAt = -108, TableEdge = -62, Width = 1320, TableDepth = 260;
    private const int GuestOrder = 10, TableOrder = 20, PlateOrder = 25, FoodOrder = 40;

    private static readonly Vector2 s_food = new(0, -312);

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9E3D6));
        scene.Stage<SE414_Stage>(stage =>
        {
            SetUp(stage, Backdrops.Kitchen, Foods.Apple, CutPlan.Grid(new(400, 400), 2), (Cast.Vezez, SE414_SoundKey.thanks_vezez), (Cast.Vezo, SE414_SoundKey.thanks_vezo));
            (stage.hi, stage.sad, stage.task, stage.give, stage.end) = (SE414_SoundKey.hi_0, SE414_SoundKey.sad_0, SE414_SoundKey.task_0, SE414_SoundKey.give_0, SE414_SoundKey.end_0);
            (stage.hungry, stage.look, stage.unfair) = ([SE414_SoundKey.hungry_0, SE414_SoundKey.hungry_1], SE414_SoundKey.look_0, SE414_SoundKey.unfair_0);
        });
        scene.Stage<SE414_Stage>(stage =>
        {
            SetUp(stage, Backdrops.Meadow, Foods.Sandwich, CutPlan.Grid(new(440, 360), 2), (Cast.Dozo, SE414_SoundKey.thanks_dozo), (Cast.Bimo, SE414_SoundKey.thanks_bimo));
            (stage.hi, stage.task, stage.give, stage.end) = (SE414_SoundKey.hi_1, SE414_SoundKey.task_1, SE414_SoundKey.give_1, SE414_SoundKey.end_1);
        });
        scene.Stage<SE414_Stage>(stage =>
        {
            SetUp(stage, Backdrops.Cafe, Foods.Pizza, CutPlan.Round(390, 4), (Cast.Rudov, SE414_SoundKey.thanks_rudov), (Cast.Vovev, SE414_SoundKey.thanks_vovev), (Cast.Dodu, SE414_SoundKey.thanks_dodu), (Cast.Zerodavi, SE414_SoundKey.thanks_zerodavi));
            (stage.hi, stage.task, stage.give, stage.end) = (SE414_SoundKey.hi_2, SE414_SoundKey.task_2, SE414_SoundKey.give_2, SE414_SoundKey.end_2);
        });
        scene.Stage<SE414_Stage>(stage =>
        {
            stage.size = 0.54f;
            SetUp(stage, Backdrops.Garden.At(Daytime.Evening), Treats.Cake, CutPlan.Grid(new(660, 580), 2, 2), (girl, SE414_SoundKey.thanks_girl), (Cast.Bimo, SE414_SoundKey.thanks_bimo), (boy, SE414_SoundKey.thanks_boy), (Cast.Vezez, SE414_SoundKey.thanks_vezez));
            (stage.hi, stage.task, stage.give, stage.end) = (SE414_SoundKey.hi_3, SE414_SoundKey.task_3, SE414_SoundKey.give_3, SE414_SoundKey.end_3);
        });
    }

    private static void SetUp(SE414_Stage stage, Backdrop where, Cuttable food, CutPlan plan, params (SkeletonData Who, string Thanks)[] guests)
    {
        where.AddTo(stage.Node);
        stage.Node.AddTabletop(Colors.Wood, TableOrder, TableEdge);
        stage.guests = [.. guests.Zip(Arrange.Row(guests.Length, Width / (guests.Length + 0.2f)), (guest, spot) =>
            SE414_Guest.Add(stage.Node, guest.Who, guest.Thanks, food.Picture, spot + new Vector2(0, PlateAt), GuestOrder, PlateOrder))];
        // Below the food, which is touched first.
        var table = new Node("table", stage.Node) { LocalPosition = new(s_food, 0) };
        table.Area(new(2 * Width, TableDepth));
        stage.table = table.Add<DropPlace>(static place => place.Takes = static _ => false);
        stage.whole = CutPicture.Add(stage.Node, food, plan, s_food, CutTools.Knife, 0.8f, FoodOrder);
        stage.whole.Node.LocalScale = new(stage.size);
    }
}
