/*
 * Builds one stage for each Round: an animal that lacks a part stands in the middle between two
 * dishes, one with the missing part and one with a part of another animal. Build lays out the
 * nodes and hands them to an MO443_Stage, together with the keys and the visitors. The shapes and
 * the spot where a part belongs come from HalfAnimal, so the picture and the drop place agree.
 */
namespace Tovana.Contents.Math.MO443;

/// <summary>Four animals have only one ear, wing or claw. The child brings the other one, and that makes two.</summary>
public sealed class MO443Scene : Lecture
{
    private const float FeetY = -300, DishX = 500, DishY = -95, OnDish = 310, NumberY = 310;

    private static readonly Vector2 s_volcano = new(-375, 290);

    private static readonly Round[] s_rounds =
    [
        new(HalfAnimal.Rabbit, HalfAnimal.Butterfly, Backdrops.Meadow.In(Season.Spring), MO443_SoundKey.stage_start_nar_1, MO443_SoundKey.NoWing, MO443_SoundKey.stage_clear_nar_1,
            MO443_SoundKey.stage_bird_fly, MO443_SoundKey.stage_bird, [(Animals.Get("bird"), new(-470, 60)), (Animals.Get("bird"), new(470, -60))]),
        new(HalfAnimal.Butterfly, HalfAnimal.Crab, Backdrops.Garden, MO443_SoundKey.stage_start_nar_2, MO443_SoundKey.NoClaw, MO443_SoundKey.stage_clear_nar_2,
            MO443_SoundKey.stage_butter_fly, MO443_SoundKey.stage_butterflies, [(Animals.Get("butterfly"), new(-500, -40)), (Animals.Get("butterfly"), new(420, 130)), (Animals.Get("butterfly"), new(540, -150))]),
        new(HalfAnimal.Crab, HalfAnimal.Rabbit, Backdrops.Beach, MO443_SoundKey.stage_start_nar_3, MO443_SoundKey.NoEar, MO443_SoundKey.stage_clear_nar_3,
            MO443_SoundKey.stage_boys, MO443_SoundKey.stage_children, [(Guests.Get("boy"), new(-500, FeetY)), (Guests.Get("girl"), new(500, FeetY))], Gait.Run),
        new(HalfAnimal.Mouse, HalfAnimal.Crab, Backdrops.DinosaurLand, MO443_SoundKey.stage_start_nar_4, MO443_SoundKey.NoClawForMouse, MO443_SoundKey.stage_clear_nar_4,
            MO443_SoundKey.stage_volcano, MO443_SoundKey.stage_oh, []),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9C2));
        foreach (var round in s_rounds)
            scene.Stage<MO443_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.wrong, stage.count, stage.sceneSound, stage.thanks) = (round.Task, round.Wrong, round.Count, round.Sound, round.Thanks);
                stage.target = Target(stage.Node, round.Animal);
                (stage.idleNumber, stage.answerNumber) = (Number(stage.Node, 1), Number(stage.Node, 2));
                stage.dishes = [.. new[] { -DishX, DishX }.Select(x => stage.Node.Picture(s_dish, new(x, DishY), order: 8).Node)];
                // The side of the right part is drawn by lot, and the other part gets the opposite
                // sign: if one lies at 500, the other lies at -500, so they never share a dish.
                var x = Game.Current.Random.Pick([-DishX, DishX]);
                (stage.answerPart, stage.otherPart) = (Part(stage.Node, round.Animal, x), Part(stage.Node, round.Other, -x));
                // Each visitor gets an order of its own, from 15 up. With three at most they stay
                // between the animal at 10 and the loose parts at 20.
                stage.answerSpines = [.. round.Visitors.Select((visitor, i) => stage.Node.Figure(visitor.Who, visitor.At, order: 15 + i))];
                stage.gait = round.Gait;
                // An empty list of visitors is what chooses the volcano; with visitors, the field
                // keeps its default.
                if (round.Visitors.Length == 0)
                    stage.volcano = s_volcano;
            });
    }

    private static MO443_TargetObject Target(Node stage, HalfAnimal animal)
    {
        // The node is at the feet, and goes lower by the height of the body: 170 for the rabbit, 0
        // for the crab. So the middle of the head comes to -300 + 230 = -70 with either, and the
        // feet of a body are further down.
        var node = new Node("TargetObject", stage) { LocalPosition = new(0, FeetY - animal.Body, 0) };
        // Both figures have the same place, size and order, so the whole animal can take over from
        // the lacking one without a jump.
        var lacking = node.Figure(Rigs.Prop(animal.Lacking, HalfAnimal.Height + animal.Body), default, order: 10);
        var whole = node.Figure(Rigs.Prop(animal.Whole, HalfAnimal.Height + animal.Body), default, order: 10);
        node.Area(new(HalfAnimal.Height + 60), new(0, animal.Body + (HalfAnimal.Height / 2)));
        // Spot is seen from the middle of the head, but the place is measured from the feet, so
        // the body and half the height are added. The crab's claw has its middle at square (22,
        // 8.2), which is (86.25, 112.1) at 14.375 a square, and 230 more makes y about 342.
        var place = node.Add<DropPlace>(place => (place.SizeOf, place.Spot) = (static _ => 1, _ => animal.Spot + new Vector2(0, animal.Body + (HalfAnimal.Height / 2))));
        return node.Add<MO443_TargetObject>(target => (target.lacking, target.whole, target.dropArea) = (lacking, whole, place));
    }

    private static LoosePiece Part(Node stage, HalfAnimal animal, float x)
    {
        var part = stage.Picture(animal.Part, new(x, DishY), order: 20).Node;
        part.Area(animal.Part.Size);
        // Brings the longer side to 310, so that large and small parts fill a dish alike. A wing
        // 29 squares high measures about 417 and is scaled by 0.74; a claw 9 squares wide measures
        // about 129 and is scaled by 2.4.
        part.LocalScale = new(OnDish / MathF.Max(animal.Part.Size.X, animal.Part.Size.Y));
        return part.Add<LoosePiece>();
    }

    private static Node Number(Node stage, int number)
    {
        // The 1 and the 2 are built on the same place, so the second can stand in for the first.
        var sign = new Node($"number {number}", stage) { LocalPosition = new(0, NumberY, 0) };
        sign.Picture(Things.Tile($"{number}", size: 180), default, 190, order: 30);
        return sign;
    }

    private static readonly Picture s_dish = Picture.Draw("dish for a lost part", 430, 430, static p =>
    {
        p.Fill(Shape.Circle(213), Color.Rgb(0x5E8FC4));
        p.Stroke(Shape.Circle(206), Color.White, 10);
    });

    /// <param name="Other">Whose part doesn't belong here.</param>
    /// <param name="Wrong">The key of why that part doesn't fit.</param>
    /// <param name="Visitors">Who comes when the animal is whole. Where nobody comes, a volcano erupts.</param>
    private sealed record Round(
        HalfAnimal Animal, HalfAnimal Other, Backdrop Where, string Task, string Wrong, string Count, string Sound, string Thanks, (SkeletonData Who, Vector2 At)[] Visitors, Gait Gait = Gait.Fly);
}
