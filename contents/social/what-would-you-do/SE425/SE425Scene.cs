using Tovana.Contents.Social.SE425.Scripts;

namespace Tovana.Contents.Social.SE425;

/// <summary>Bedtime, teeth and clothes: a girl and her parents, and what comes of what she says.</summary>
public sealed class SE425Scene : FriendQuizScene
{
    private const float ParentAt = 60, Far = -265, ParentSize = 1.5f, GirlSize = 0.7f, BedAt = 520, GameHeight = 95;

    private static readonly Vector2 s_game = new(-225, -400);

    /// <summary>Where the dresses hang.</summary>
    private static readonly Rect s_rack = Rect.Around(new(-640, 30), new(540, 280));

    private static readonly SkeletonData s_girl = Guests.Get("girl");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFF0B8));
        scene.Stage<BedStage>(static stage =>
        {
            Meet(stage, Backdrops.Bedroom, s_girl, "father", (SE425_SoundKey.kr_se425_ma_01, SE425_SoundKey.kr_se425_ch_fe_01, SE425_SoundKey.kr_se425_ch_fe_04));
            stage.room = stage.Node.Find<Panorama>()!.FadesInto(Daytime.Night);
            stage.bed = stage.Node.Bed(new(BedAt, Far), 1.05f, Colors.Pink, order: 6);
            stage.game = stage.Node.Picture(Pictures.Get("game die"), s_game, GameHeight, order: 31).Node;
            OnlyShown.Add(stage.game, SE425_SoundKey.InPictures);
            Show(stage, Rect.Around(new(BedAt, 20), new(530, 450)));
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Purple).Friend(s_girl, -30, doing: "greeting").Thing("bed", 95, 110).ToPicture(), SE425_SoundKey.kr_se425_ch_fe_02, ""),
                (StoryPicture.Card(Colors.Orange).Friend(s_girl, -30, doing: "refusal").Thing("game die", 100, 110).ToPicture(), SE425_SoundKey.kr_se425_ch_fe_03, SE425_SoundKey.kr_se425_ch_fe_05));
        });
        scene.Stage<TeethStage>(static stage =>
        {
            Meet(stage, Backdrops.Bathroom, s_girl, "mother", (SE425_SoundKey.kr_se425_ch_fe_06, SE425_SoundKey.kr_se425_ch_fe_07, SE425_SoundKey.kr_se425_ch_fe_14));
            stage.room = stage.Node.Find<Panorama>()!.FadesInto(Daytime.Night);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Green).Friend(s_girl, -30, doing: "talk").Thing("toothbrush", 90, 110).ToPicture(), SE425_SoundKey.kr_se425_ch_fe_11, ""),
                (StoryPicture.Card(Colors.Pink).Friend(s_girl, -30, doing: "refusal").Thing("cross mark", 100, 100).ToPicture(), SE425_SoundKey.kr_se425_ch_fe_12, SE425_SoundKey.kr_se425_ch_fe_08));
        });
        scene.Stage<ClothesStage>(static stage =>
        {
            var look = Guests.LookOf("girl");
            var (skirt, trousers) = (Cast.Of(look with { Dress = Dress.Skirt, DressColor = Colors.Purple }), Cast.Of(look with { Dress = Dress.None, Trousers = Colors.Green }));
            var pyjamas = Cast.Of(look with { Dress = Dress.None, Shirt = Colors.Blue.Lighter(0.5f), Trousers = Colors.Blue.Lighter(0.5f) });
            Meet(stage, Backdrops.DressingRoom, pyjamas, "father", (SE425_SoundKey.kr_se425_ch_ma_05_1, SE425_SoundKey.kr_se425_ch_fe_15, SE425_SoundKey.kr_se425_ch_ma_06_1));
            stage.looks = [.. new[] { skirt, trousers }.Select(one => stage.Node.Figure(one, stage.friend.Node.Position.AsVector2(), 1.7f * GirlSize, order: 30))];
            Show(stage, s_rack);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Yellow).Friend(skirt, 0, Mood.Glad, "dance").ToPicture(), SE425_SoundKey.kr_se425_ch_fe_17, SE425_SoundKey.kr_se425_ch_fe_16),
                (StoryPicture.Card(Colors.Blue).Friend(trousers, 0, Mood.Glad, "smile").ToPicture(), SE425_SoundKey.kr_se425_ch_fe_18, SE425_SoundKey.kr_se425_ch_fe_19));
        });
    }

    /// <summary>What is meant by the pictures is there, too: whoever touches it hears where to choose.</summary>
    private static void Show(SE425_Stage stage, Rect thing)
    {
        var place = new Node("only shown", stage.Node) { LocalPosition = new(thing.Center, 0) };
        place.Area(thing.Size);
        OnlyShown.Add(place, SE425_SoundKey.InPictures);
    }

    private static void Meet(SE425_Stage stage, Backdrop place, SkeletonData girl, string parent, (string Wish, string Story, string Thanks) lines)
    {
        stage.Meet(place, girl);
        stage.friend.Node.LocalScale *= GirlSize;
        stage.parent = stage.Node.Figure(Guests.Get(parent), new(ParentAt, Far), ParentSize, order: 10, looksLeft: true);
        (stage.wish, stage.question, stage.thanks) = lines;
    }
}
