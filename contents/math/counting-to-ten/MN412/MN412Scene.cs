using Tovana.Contents.Math.MN412.Scripts;

namespace Tovana.Contents.Math.MN412;

/// <summary>Six friends who pack a box with six or seven things.</summary>
public sealed class MN412Scene : Lecture
{
    private const float Thing = 125;

    private static readonly (SkeletonData Hero, Backdrop Where, string Thing, int Count, uint Color, string Task, string Joy)[] s_rounds =
    [
        (Rigs.Prop(Pictures.Get("hedgehog"), 330), Backdrops.Orchard.In(Season.Autumn), "red-apple", 6, 0xE3AE72, MN412_SoundKey.kr_m_na_230_01_04, MN412_SoundKey.MN412_joy_hedgehog_3),
        (Animals.Get("lion"), Backdrops.Playground, "soccer-ball", 6, 0x7FB8EE, MN412_SoundKey.kr_m_na_79_05_02, MN412_SoundKey.MN412_joy_lion_22_3),
        (Animals.Get("rabbit"), Backdrops.Garden.In(Season.Spring), "carrot", 7, 0x9BD38A, MN412_SoundKey.kr_m_na_81_07_03, MN412_SoundKey.MN412_joy_flower_1),
        (Animals.Get("penguin"), Backdrops.IceFloes, "wrapped-gift", 7, 0xF4A6B8, MN412_SoundKey.kr_m_na_78_04_01, MN412_SoundKey.MN412_joy_hedgehog_3),
        (Rigs.Prop(Pictures.Get("peacock"), 360), Backdrops.Castle, "gem-stone", 6, 0xF7CE6B, MN412_SoundKey.kr_m_na_82_08_03, MN412_SoundKey.MN412_joy_peacock_2),
        (Guests.Get("snowman"), Backdrops.SnowField, "gloves", 7, 0xB79BE8, MN412_SoundKey.kr_m_na_77_03_02, MN412_SoundKey.MN412_joy_flower_1),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A0));
        var isFirst = true;
        foreach (var round in s_rounds)
        {
            scene.Stage<MN412_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.joy, stage.placed, stage.numberColor) = (round.Task, round.Joy, isFirst ? 3 : 0, Color.Rgb(0xE8503A));
                stage.hero = stage.Node.Figure(round.Hero, new(-530, -320), MathF.Min(400 / round.Hero.Bounds.Height, 380 / round.Hero.Bounds.Width), order: 10);
                stage.number = CountingBox.Wanted(stage.Node, round.Count, new(-530, 310));
                var tray = CountingBox.Tray(round.Count, Color.Rgb(round.Color));
                CountingBox.Stand(stage.Node, round.Count, new(140, 5), floor: -310);
                var box = stage.Node.Picture(tray, new(140, 5), order: 20).Node;
                box.Add<BoxCollider>(area => (area.Size, area.IsTrigger) = (tray.Size + new Vector2(60), true));
                stage.box = box.Add<DropPlace>(place => (place.Room, place.LetsGo, place.Spot) = (round.Count, true, i => CountingBox.Cells(round.Count)[i]));
                stage.lid = stage.Node.Picture(CountingBox.Lid(round.Count, Color.Rgb(round.Color)), new(140, 5), order: 60).Node;
                if (round.Where == Backdrops.IceFloes)
                    stage.Node.Picture(Things.IceFloe(1350), new(140, -492), 130, order: 5);
                stage.items = [.. Arrange.Row(round.Count, 165).Select((at, i) => Item(stage.Node, round.Thing, at + new Vector2(140, -420), i))];
                stage.clearParticle = stage.Node.Effect(Particles.Stars, at: new(-530, 310));
            });
            isFirst = false;
        }
    }

    private static LoosePiece Item(Node stage, string thing, Vector2 at, int i)
    {
        var item = stage.Picture(Pictures.Get(thing), at, Thing, order: 30 + i).Node;
        item.Name = $"{thing} {i + 1}";
        BrightEdge.Add(item, isSeenInHand: false);
        return item.Add<LoosePiece>();
    }
}
