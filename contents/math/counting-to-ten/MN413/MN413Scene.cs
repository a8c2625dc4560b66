using Tovana.Contents.Math.MN413.Scripts;

namespace Tovana.Contents.Math.MN413;

/// <summary>Six boxes with eight or nine things, and the friends to whom they belong.</summary>
public sealed class MN413Scene : Lecture
{
    private static readonly (SkeletonData Hero, Backdrop Where, string Thing, int Count, uint Color, string Task, string Touched)[] s_rounds =
    [
        (Cast.Vezez, Backdrops.Cafe, "cupcake", 8, 0xF4A6B8, MN413_SoundKey.kr_m_na_310_01, MN413_SoundKey.mn413_topping_02),
        (Cast.Zerodavi, Backdrops.CropField, "tomato", 8, 0x9BD38A, MN413_SoundKey.kr_m_na_310_02, MN413_SoundKey.mn413_ketchup_02),
        (Cast.Vezo, Backdrops.ToyRoom, "robot", 8, 0x8FC7F2, MN413_SoundKey.kr_m_na_310_03, MN413_SoundKey.mn413_robot_01),
        (Cast.Ziri, Backdrops.DressingRoom, "ribbon", 9, 0xF7CE6B, MN413_SoundKey.kr_m_na_310_04, MN413_SoundKey.mn413_ribbon_03),
        (Cast.Dozo, Backdrops.Park, "beverage-box", 9, 0xB79BE8, MN413_SoundKey.kr_m_na_310_05, MN413_SoundKey.mn413_juice_01),
        (Guests.Get("shopkeeper"), Backdrops.Kitchen, "egg", 9, 0x7FB8EE, MN413_SoundKey.kr_m_na_310_06, MN413_SoundKey.mn413_seasoning_01),
    ];

    public override IEnumerable<int> Numbers => [8, 9];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFE9B8));
        foreach (var round in s_rounds)
            scene.Stage<MN413_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.touched, stage.numberColor) = (round.Task, round.Touched, Color.Rgb(0x3C9A6E));
                stage.hero = stage.Node.Figure(round.Hero, new(-540, -400), height: 430, order: 10);
                stage.number = CountingBox.Wanted(stage.Node, round.Count, new(-540, 250));
                var middle = new Vector2(190, -150);
                var (tray, lid) = (CountingBox.Tray(round.Count, Color.Rgb(round.Color)), CountingBox.Lid(round.Count, Color.Rgb(round.Color)));
                CountingBox.Stand(stage.Node, round.Count, middle, floor: -440);
                stage.Node.Picture(tray, middle, order: 20);
                stage.items = [.. CountingBox.Cells(round.Count).Select((cell, i) => Item(stage.Node, round.Thing, middle + cell, i))];
                stage.lid = stage.Node.Picture(lid, middle, order: 60).Node;
            });
    }

    private static Node Item(Node stage, string thing, Vector2 at, int i)
    {
        var item = stage.Picture(Pictures.Get(thing), at, 130, order: 31).Node;
        item.Name = $"{thing} {i + 1}";
        item.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (CountingBox.Cell / 2, true));
        item.Picture(s_ring, Vector2.Zero, CountingBox.Cell * 0.9f, order: 30).Node.IsSwitchedOn = false;
        return item;
    }

    private static readonly Picture s_ring = Picture.Draw("ring", 200, 200, static p => p.Stroke(Shape.Circle(90), Color.White, 14));
}
