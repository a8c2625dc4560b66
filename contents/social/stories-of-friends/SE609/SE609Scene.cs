using Tovana.Contents.Social.SE609.Scripts;

namespace Tovana.Contents.Social.SE609;

/// <summary>A drawing, a muffin and a pair of socks: how does it feel to get them, and what can one say?</summary>
public sealed class SE609Scene : FriendQuizScene
{
    private const float GirlAt = -590, BoyAt = -215, BoxAt = -400, Size = 1.3f, FaceWidth = 256, WordWidth = 340, Height = 330, Gap = 14;

    private static readonly Vector2 s_pictures = new(330, 30);

    private static readonly SkeletonData s_girl = Guests.Get("girl"), s_boy = Guests.Get("boy");

    private static readonly (Mood Mood, Color Ground, string Told)[] s_moods =
    [
        (Mood.Glad, Colors.Yellow, SE609_SoundKey.is_glad),
        (Mood.Surprised, Colors.Blue, SE609_SoundKey.is_surprised),
        (Mood.Sad, Colors.Purple, SE609_SoundKey.is_sad),
    ];

    private static readonly Present[] s_presents =
    [
        new(Backdrops.Park, Colors.Green, Pictures.Get("framed picture"), SE609_SoundKey.kr_se609_fch_01, SE609_SoundKey.kr_se609_ch_01, SE609_SoundKey.drawing, SE609_SoundKey.kr_se609_na_01,
            [SE609_SoundKey.kr_se609_fch_02, SE609_SoundKey.kr_se609_fch_03, SE609_SoundKey.drawing_sad], SE609_SoundKey.kr_se609_na_02,
            ("artist palette", SE609_SoundKey.kr_se609_fch_04), ("fork and knife", SE609_SoundKey.drawing_odd, SE609_SoundKey.kr_se609_na_03), SE609_SoundKey.drawing_end),
        new(Backdrops.Kitchen, Colors.Orange, Pictures.Get("cupcake"), SE609_SoundKey.kr_se609_fch_05, SE609_SoundKey.kr_se609_ch_02, SE609_SoundKey.kr_se609_fch_06, SE609_SoundKey.kr_se609_na_04,
            [SE609_SoundKey.kr_se609_fch_07, SE609_SoundKey.kr_se609_fch_08, SE609_SoundKey.kr_se609_fch_09], SE609_SoundKey.kr_se609_na_05,
            ("red heart", SE609_SoundKey.kr_se609_fch_10), ("top hat", SE609_SoundKey.muffin_odd, SE609_SoundKey.kr_se609_na_06), SE609_SoundKey.muffin_end),
        new(Backdrops.Room.In(Season.Winter), Colors.Red, Pictures.Get("socks"), SE609_SoundKey.kr_se609_fch_11, SE609_SoundKey.kr_se609_ch_03, SE609_SoundKey.kr_se609_fch_12, SE609_SoundKey.kr_se609_na_07,
            [SE609_SoundKey.kr_se609_fch_13, SE609_SoundKey.kr_se609_fch_14, SE609_SoundKey.kr_se609_fch_15], SE609_SoundKey.kr_se609_na_08,
            ("sheep", SE609_SoundKey.kr_se609_fch_16), ("wrapped gift", SE609_SoundKey.socks_odd, SE609_SoundKey.kr_se609_na_09), SE609_SoundKey.socks_end),
    ];

    /// <param name="Reactions">What she says when she is glad, surprised and disappointed.</param>
    /// <param name="Kind">Words that make the giver glad, with what she thinks of.</param>
    /// <param name="Odd">Words that don't, and why.</param>
    private sealed record Present(Backdrop Place, Color Box, Picture Gift, string Hi, string Here, string Look, string Question, string[] Reactions, string SendQuestion,
        (string Topic, string Told) Kind, (string Topic, string Told, string Reply) Odd, string Glad);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9C9D4));
        foreach (var present in s_presents)
            scene.Stage<SE609_Stage>(stage =>
            {
                present.Place.AddTo(stage.Node);
                var ground = present.Place.Where(Place.Ground).Bottom - 40;
                stage.friend = stage.Node.Figure(s_girl, new(GirlAt, ground), Size, order: 30);
                stage.boy = stage.Node.Figure(s_boy, new(BoyAt, ground), Size, order: 30, looksLeft: true);
                stage.giftBox = SE609_GiftBox.Add(stage.Node, new(BoxAt, ground - 40), present.Box, order: 34);
                var faces = s_moods.Zip(present.Reactions, static (feeling, reaction) => (Feeling: feeling, Reaction: reaction)).ExShuffle().ToArray();
                stage.feelings = [.. faces.Select(static face => face.Feeling.Mood)];
                stage.Offer(s_pictures, FaceWidth + Gap, [.. faces.Select(static face => (Face(face.Feeling.Ground, face.Feeling.Mood).ToPicture(), face.Feeling.Told, face.Reaction))]);
                (string Topic, string Told, string Reply)[] words = [(present.Kind.Topic, present.Kind.Told, ""), present.Odd];
                stage.Offer(s_pictures, WordWidth + Gap, [.. words.ExShuffle().Zip([Colors.Green, Colors.Pink], static (word, ground) => (Word(ground, word.Topic), word.Told, word.Reply))]);
                stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
                (stage.gift, stage.hi, stage.here, stage.look, stage.question, stage.sendQuestion, stage.glad) =
                    (present.Gift, present.Hi, present.Here, present.Look, present.Question, present.SendQuestion, present.Glad);
            });
    }

    private static StoryPicture Face(Color ground, Mood mood) => new StoryPicture(ground, FaceWidth, Height).Friend(s_girl, 0, mood, size: 1.1f);

    /// <summary>She says something about this thing.</summary>
    private static Picture Word(Color ground, string topic) =>
        new StoryPicture(ground, WordWidth, Height).Friend(s_girl, -68, Mood.Calm, "talk", 0.25f).Thing(Pictures.Get(topic).InBubble(), 84, 160, 140).ToPicture();
}
