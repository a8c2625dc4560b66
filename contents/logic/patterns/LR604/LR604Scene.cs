namespace Tovana.Contents.Logic.LR604;

/// <summary>A walk on which night falls. Three times two go to sleep: one at the back, and one before it.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR604Scene : Lecture
{
    private const float Apart = 340, SlideSeconds = 1;

    /// <summary>Where the homes stand.</summary>
    private static readonly Vector2 s_back = new(210, -150), s_front = new(-100, -470);

    private static readonly Picture s_pond = Pond.WithLeaf(460, 170);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var land = Backdrops.HillTop.At(Daytime.Evening).AddTo(scene.Group<MoveTransitionStageGroupBase<StageBase>>(static group => group.moveInfo = new(group.Node, null, SlideSeconds, Ease.InOutSine)).Node).FadesInto(Daytime.Night).Follow();
        scene.Stage<LR604_Stage>(stage =>
        {
            Prepare(stage, land, 0, LR604_SoundKey.up0, LR604_SoundKey.question0);
            var tree = stage.Node.Picture(Trees.Fruit.Picture, s_back + Trees.Fruit.Middle, order: 18).Node;
            var nest = s_back + new Vector2(0, 300);
            stage.HomeObjectRoot = stage.Node.Picture(Pictures.Get("nest with eggs"), nest, 130, order: 24).Node;
            stage.UpCharacter = Sleeper<LR604_CharacterAniGrop_Bird>(stage, Animals.Get("bird"), 1.3f, s_back, nest, order: 22);
            stage.partner = Home(stage, Things.Hive(), 320);
            stage.DownCharacter = Sleeper<LR604_CharacterAniGrop_Bee>(stage, Animals.Get("bee"), 0.9f, s_front, s_front + new Vector2(0, 4), order: 42);
            stage.Offer(1, (Things.Kennel(), LR604_SoundKey.kennel0), (Things.Hive(), LR604_SoundKey.hive0), (Pictures.Get("house"), LR604_SoundKey.house0));
            stage.Keep(LR604_SoundKey.nest0, tree, stage.UpCharacter.Node);
        });
        scene.Stage<LR604_Stage>(stage =>
        {
            Prepare(stage, land, 1, LR604_SoundKey.up1, LR604_SoundKey.question1);
            var threshold = s_back - new Vector2(0, 80);
            (stage.HomeObjectRoot, var door) = Cottage.Add(stage.Node, threshold, order: 18);
            var girl = Sleeper<LR604_CharacterAniGrop_Girl>(stage, Guests.Get("girl"), 0.7f, threshold, threshold + new Vector2(door.Node.LocalPosition.X, -30), order: 24, isTalking: true);
            girl.DoorAnimation = door;
            stage.UpCharacter = girl;
            stage.partner = Home(stage, Things.Kennel(), 330);
            stage.DownCharacter = Sleeper<LR604_CharacterAniGrop_Dog>(stage, Animals.Get("dog"), 0.8f, s_front, s_front, order: 42, isTalking: true);
            stage.Offer(0, (Things.Kennel(), LR604_SoundKey.kennel1), (Things.Hive(), LR604_SoundKey.hive1), (Pictures.Get("nest with eggs"), LR604_SoundKey.nest1));
            stage.Keep(LR604_SoundKey.cottage1, stage.HomeObjectRoot);
        });
        scene.Stage<LR604_Stage>(stage =>
        {
            Prepare(stage, land, 2, LR604_SoundKey.up2, LR604_SoundKey.question2);
            const float TreeHeight = 520;
            stage.HomeObjectRoot = stage.Node.Picture(Things.HollowTree(Colors.Green), s_back + new Vector2(0, TreeHeight / 2), TreeHeight, order: 18).Node;
            stage.isThere = true;
            stage.UpCharacter = Sleeper<LR604_CharacterAniGrop_Squirrel>(stage, Rigs.Animal(Pictures.Get("chipmunk"), 120), 1, s_back, s_back + new Vector2(0, 170), order: 22);
            stage.partner = Home(stage, s_pond, s_pond.Size.Y);
            stage.DownCharacter = Sleeper<LR604_CharacterAniGrop_Frog>(stage, Animals.Get("frog"), 1.1f, s_front, s_front + new Vector2(0, 80), order: 42, isTalking: true);
            stage.Offer(2, (Things.Hive(), LR604_SoundKey.hive2), (Pictures.Get("nest with eggs"), LR604_SoundKey.nest2), (s_pond, LR604_SoundKey.pond2));
            stage.Keep(LR604_SoundKey.tree2, stage.HomeObjectRoot, stage.UpCharacter.Node);
        });
    }

    private static void Prepare(LR604_Stage stage, Panorama land, int place, string told, string question)
    {
        stage.Node.LocalPosition = new(place * Backdrop.Width, 0, 0);
        (stage.land, stage.told, stage.question) = (land, told, question);
        stage.questionMark = stage.Node.QuestionMark(s_front);
    }

    private static Renderer Home(LR604_Stage stage, Picture picture, float height) => stage.Node.Picture(picture, s_front + new Vector2(0, height / 2), height, order: 40);

    private static T Sleeper<T>(LR604_Stage stage, SkeletonData who, float size, Vector2 home, Vector2 bed, int order, bool isTalking = false) where T : LR604_CharacterAniGrop, new()
    {
        const float BubbleHeight = 150;
        home.X += Apart;
        return stage.Node.Figure(who, home, size, order).Node.Add<T>(sleeper =>
        {
            sleeper.HomeInPosition = new(bed, 0);
            if (isTalking)
                sleeper.Bubble = stage.Node.Picture(Pictures.Get("crescent moon").InBubble(), home + new Vector2(90, (who.Bounds.Height * size) + (BubbleHeight / 2)), BubbleHeight, order + 1).Node;
        });
    }
}
