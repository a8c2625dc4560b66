using Tovana.Contents.Social.SE611.Scripts;

namespace Tovana.Contents.Social.SE611;

/// <summary>Seven friends who say how it is, and not what they want.</summary>
public sealed class SE611Scene : FriendQuizScene
{
    private const float CardWidth = 280, CardHeight = 250, CardsApart = 300, At = 330, Far = -265;

    private static readonly Vector2 s_cards = new(240, -395);

    /// <summary>Above the drum.</summary>
    private static readonly Picture s_noise = Picture.Draw("marks of a loud drum", 260, 110, static p =>
    {
        foreach (var angle in new[] { -56, -28, 0, 28, 56 })
            p.At(Craft.Turned(0, -60, angle), static p => p.Solid(Craft.Box(0, 92, 14, 44, 7), Colors.Yellow, 4));
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0A8));
        scene.Stage<NoiseStage>(static stage =>
        {
            Meet(stage, Backdrops.ToyRoom, Guests.Get("girl"), SE611_SoundKey.kr_c_male_35_13, SE611_SoundKey.kr_se611_na_01, SE611_SoundKey.kr_se611_fch_01);
            (stage.mood, stage.how) = (Mood.Sad, SE611_SoundKey.kr_se611_na_03);
            stage.subCharacter = stage.Node.Figure(Cast.Vezez, new(At - 40, Far), 1.3f, order: 8);
            stage.drum = stage.Node.Picture(Pictures.Get("drum"), new(At + 70, Far + 80), 190, order: 9).Node;
            stage.effect = stage.Node.Picture(s_noise, new(At + 70, Far + 230), order: 10).Node;
            stage.Offer(s_cards, CardsApart,
                (Card(Colors.Green).Friend(Cast.Vezez, 0, doing: "hold", size: 1.1f, dress: static vezez => vezez.Hold(Pictures.Get("open book"), 110)).ToPicture(), SE611_SoundKey.loud_quiet, ""),
                (Thing(Colors.Yellow, "trumpet"), SE611_SoundKey.loud_trumpet, SE611_SoundKey.reply_trumpet),
                (Thing(Colors.Purple, "soft ice cream"), SE611_SoundKey.loud_ice, SE611_SoundKey.reply_ice));
        });
        scene.Stage<GiftStage>(static stage =>
        {
            Meet(stage, Backdrops.SnowField, Guests.InWinter("boy"), SE611_SoundKey.kr_se606_ch_01, SE611_SoundKey.kr_se611_na_04, SE611_SoundKey.kr_se611_ch_01);
            stage.friend.Put(Fit.Neck, null);
            stage.friend.Wear(null);
            (stage.rest, stage.gift, stage.how) = ("shiver", static boy => boy.WearScarf(Colors.Red), SE611_SoundKey.kr_se611_na_03);
            stage.Offer(s_cards, CardsApart,
                (Thing(Colors.Blue, "scarf"), SE611_SoundKey.cold_scarf, ""),
                (Thing(Colors.Green, Things.Fan()), SE611_SoundKey.cold_fan, SE611_SoundKey.reply_fan),
                (Thing(Colors.Orange, "sunglasses"), SE611_SoundKey.cold_glasses, SE611_SoundKey.reply_glasses));
        });
        scene.Stage<ReachStage>(static stage =>
        {
            Meet(stage, Backdrops.Meadow, Cast.Vezo, SE611_SoundKey.kr_se611_ch_07_1, SE611_SoundKey.kr_se611_na_05, SE611_SoundKey.kr_se611_ch_03);
            stage.Node.Picture(Pictures.Get("deciduous tree"), new(At, Far + 300), 600, order: 5);
            stage.thing = stage.Node.Picture(Pictures.Get("balloon"), new(At - 70, Far + 340), 150, order: 6);
            // She needs something to get it with.
            stage.notYet = [(stage.thing.Node, SE611_SoundKey.high_up)];
            stage.stool = stage.Node.Picture(Things.StepStool(), new(At - 70, Far + 70), 190, order: 7);
            stage.Offer(s_cards, CardsApart,
                (Thing(Colors.Orange, Things.StepStool()), SE611_SoundKey.high_stool, ""),
                (Thing(Colors.Green, "tulip"), SE611_SoundKey.high_flower, SE611_SoundKey.reply_flower),
                (Thing(Colors.Purple, "magnifying glass"), SE611_SoundKey.high_glass, SE611_SoundKey.reply_glass));
        });
        scene.Stage<DoorStage>(static stage =>
        {
            Meet(stage, Backdrops.HouseFront.In(Season.Autumn), Cast.Dozo, SE611_SoundKey.kr_se611_ch_04_1, SE611_SoundKey.kr_se611_na_06, SE611_SoundKey.kr_se611_ch_05);
            stage.Node.Picture(Things.Window(), new(-70, 30), 300, order: 4);
            stage.rest = "hold";
            stage.friend.Hold(Pictures.Get("wrapped gift"), 190);
            stage.door = Doorway.AddDoor(stage.Node, new(At - 60, Backdrops.HouseFront.Where(Place.Ground).Bottom), 560, order: 5);
            stage.notYet = [(stage.door.Node, SE611_SoundKey.kr_se611_na_03)];
            stage.Offer(s_cards, CardsApart,
                (Thing(Colors.Blue, Things.Door(open: 1)), SE611_SoundKey.full_door, ""),
                (Thing(Colors.Pink, "wrapped gift"), SE611_SoundKey.full_parcel, SE611_SoundKey.reply_parcel),
                (Thing(Colors.Yellow, "balloon"), SE611_SoundKey.full_balloon, SE611_SoundKey.reply_balloon));
        });
        scene.Stage<ViewStage>(static stage =>
        {
            Meet(stage, Backdrops.Stage, Cast.Vovev, SE611_SoundKey.kr_3m_fema_01_04, SE611_SoundKey.kr_se611_na_07, SE611_SoundKey.kr_se611_fch_04);
            stage.dancer = stage.Node.Figure(Cast.Zerodavi, new(At - 170, Far + 60), 1, order: 6);
            stage.subCharacter = stage.Node.Figure(Cast.Rudov, new(At - 160, Far), 1.45f, order: 8);
            stage.notYet = [(stage.subCharacter.Node, SE611_SoundKey.kr_se611_na_03)];
            stage.Offer(s_cards, CardsApart,
                (Card(Colors.Green).Friend(Cast.Rudov, 0, doing: "walk", size: 1.1f).ToPicture(), SE611_SoundKey.see_room, ""),
                (Thing(Colors.Pink, "glasses"), SE611_SoundKey.see_glasses, SE611_SoundKey.reply_spectacles),
                (Thing(Colors.Blue, "flashlight"), SE611_SoundKey.see_torch, SE611_SoundKey.reply_torch));
        });
        scene.Stage<GiftStage>(static stage =>
        {
            Meet(stage, Backdrops.Kitchen, Cast.Dodu, SE611_SoundKey.kr_se611_fch_02, SE611_SoundKey.kr_se611_na_08, SE611_SoundKey.kr_se611_fch_03);
            (stage.deed, stage.gift) = ("eat", static dodu => dodu.Hold(Pictures.Get("shortcake"), 110));
            var table = Things.Table(Colors.Wood);
            stage.Node.Picture(table, new(At, Far + (table.Size.Y / 2)), order: 5);
            stage.notYet = [(stage.Node.Picture(Pictures.Get("birthday cake"), new(At, Far + table.Size.Y + 70), 210, order: 6).Node, SE611_SoundKey.kr_se611_na_03)];
            stage.Offer(s_cards, CardsApart,
                (Thing(Colors.Yellow, "shortcake"), SE611_SoundKey.smell_cake, ""),
                (Thing(Colors.Green, "rose"), SE611_SoundKey.smell_rose, SE611_SoundKey.reply_rose),
                (Thing(Colors.Blue, "soap"), SE611_SoundKey.smell_soap, SE611_SoundKey.reply_soap));
        });
        scene.Stage<SleepStage>(static stage =>
        {
            Meet(stage, Backdrops.Bedroom.At(Daytime.Night), Cast.Bimo, SE611_SoundKey.kr_se410_ch_10_1, SE611_SoundKey.kr_se611_na_09, SE611_SoundKey.kr_se611_ch_06);
            (stage.mood, stage.rest) = (Mood.Tired, "idle2");
            stage.bed = stage.Node.Bed(new(At, Far), 1.3f, Colors.Blue, order: 6);
            stage.notYet = [(stage.bed.Node, SE611_SoundKey.kr_se611_na_03)];
            stage.Offer(s_cards, CardsApart,
                (Thing(Colors.Purple, "bed"), SE611_SoundKey.tired_bed, ""),
                (Thing(Colors.Green, "soccer ball"), SE611_SoundKey.tired_ball, SE611_SoundKey.reply_ball),
                (Thing(Colors.Yellow, "drum"), SE611_SoundKey.tired_drum, SE611_SoundKey.reply_drum));
        });
    }

    private static void Meet(SE611_Stage stage, Backdrop place, SkeletonData who, string hint, string question, string thanks)
    {
        stage.Meet(place, who, Pictures.Get("red question mark"));
        (stage.story, stage.question, stage.thanks) = (hint, question, thanks);
    }

    private static StoryPicture Card(Color ground) => new(ground, CardWidth, CardHeight);

    private static Picture Thing(Color ground, string name) => Thing(ground, Pictures.Get(name));

    private static Picture Thing(Color ground, Picture thing) => Card(ground).Thing(thing, 0, 165).ToPicture();
}
