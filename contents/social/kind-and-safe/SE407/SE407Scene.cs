using Tovana.Contents.Social.SE407.Scripts;

namespace Tovana.Contents.Social.SE407;

/// <summary>Six friends, and what each of them likes best: a thing, or a friend.</summary>
public sealed class SE407Scene : FriendQuizScene
{
    private const float Size = 1.25f, FirstAt = -590, SecondAt = -285, HostAt = -560, IconsApart = 190, ThingHeight = 200, SpeakerHeight = 150, CardWidth = 270, CardHeight = 290, Apart = 290;

    /// <summary>Not in the order of the friends: who likes what is still to be found out.</summary>
    private static readonly string[] s_loved = ["open book", "artist palette", "soft ice cream", "carrot"];

    private static readonly Vector2 s_icons = new(210, 170), s_cards = new(290, -20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF8D3B8));
        scene.Stage<SE407_Intro>(static stage =>
        {
            Backdrops.Meadow.AddTo(stage.Node);
            stage.chaSpine = stage.Node.Figure(Cast.Bimo, new(HostAt, -360), 1.7f, order: 30);
            stage.friendNames = [SE407_SoundKey.introNarr_1, SE407_SoundKey.introNarr_2, SE407_SoundKey.introNarr_3, SE407_SoundKey.introNarr_4];
            stage.itemNames = [SE407_SoundKey.aBook, SE407_SoundKey.paints, SE407_SoundKey.iceCream, SE407_SoundKey.aCarrot];
            foreach (var (spot, friend, thing) in Arrange.Row(4, IconsApart).Zip([Cast.Rudov, Cast.Komi, Cast.Vezez, Cast.Ziri], s_loved))
            {
                stage.spineIconList.Add(stage.Node.Picture(friend.ToPicture(FacePart.Head, Mood.Glad, 160), s_icons + spot, 160, order: 31).Node);
                stage.itemIconList.Add(stage.Node.Picture(Pictures.Get(thing), s_icons + spot - new Vector2(0, 60), 150, order: 31).Node);
            }
        });
        Ask(scene, Backdrops.Kitchen, Cast.Rudov, Cast.Komi, "soft ice cream", "carrot", "steaming bowl",
            new() { correctAnimName = "eat", hint = SE407_SoundKey.narr_9, question = SE407_SoundKey.narr_0, thanks = SE407_SoundKey.narr_10, sound = SE407_SoundKey.lick, replies = new() { [1] = SE407_SoundKey.carrot_cold, [2] = SE407_SoundKey.soup_cold } },
            new() { answerIndex = 1, correctAnimName = "eat", hint = SE407_SoundKey.narr_11, question = SE407_SoundKey.narr_1, thanks = SE407_SoundKey.narr_12, sound = SE407_SoundKey.crunch, replies = new() { [2] = SE407_SoundKey.soup_crunch } });
        Ask(scene, Backdrops.Garden.In(Season.Summer), Cast.Vezez, Cast.Vovev, "artist palette", "guitar", "soccer ball",
            new() { hint = SE407_SoundKey.narr_13, question = SE407_SoundKey.narr_2, thanks = SE407_SoundKey.narr_14, sound = SE407_SoundKey.paint, replies = new() { [1] = SE407_SoundKey.guitar_paint, [2] = SE407_SoundKey.ball_paint } },
            new() { answerIndex = SE407_Stage.Friend, hint = SE407_SoundKey.narr_15, question = SE407_SoundKey.narr_3, thanks = SE407_SoundKey.narr_16, replies = new() { [1] = SE407_SoundKey.guitar_love, [2] = SE407_SoundKey.ball_love } },
            SE407_SoundKey.narr_17);
        Ask(scene, Backdrops.Bedroom.At(Daytime.Evening), Cast.Ziri, Cast.Zoder, "open book", "teddy bear", "drum",
            new() { hint = SE407_SoundKey.narr_18, question = SE407_SoundKey.narr_7, thanks = SE407_SoundKey.narr_19, sound = SE407_SoundKey.page, replies = new() { [1] = SE407_SoundKey.teddy_story, [2] = SE407_SoundKey.drum_story } },
            new() { answerIndex = 1, hint = SE407_SoundKey.narr_20, question = SE407_SoundKey.narr_8, thanks = SE407_SoundKey.narr_21, sound = SE407_SoundKey.cuddle, replies = new() { [2] = SE407_SoundKey.drum_soft } },
            SE407_SoundKey.narr_22);
    }

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData first, SkeletonData second, string one, string other, string neither, QuizData firstQuiz, QuizData secondQuiz, string farewell = "") =>
        scene.Stage<SE407_Stage>(stage =>
        {
            place.AddTo(stage.Node);
            var ground = place.Where(Place.Ground).Bottom - 50;
            // In front, since the second one would hide what the first one gets.
            firstQuiz.chaSpine = stage.Node.Figure(first, new(FirstAt, ground), Size, order: 35);
            secondQuiz.chaSpine = stage.Node.Figure(second, new(SecondAt, ground), Size, order: 30);
            (stage.friend, stage.quizDataList) = (firstQuiz.chaSpine, [firstQuiz, secondQuiz]);
            stage.farewell = farewell;
            stage.things = [.. new[] { one, other, neither }.Select(static thing => Pictures.Get(thing))];
            stage.speakerIcon = stage.Node.Picture(Pictures.Get("speaker high volume").InBubble(0), default, SpeakerHeight, order: 40).Node;
            stage.Offer(s_cards, Apart, [.. stage.things.Select(static thing => (new StoryPicture(Colors.Green, CardWidth, CardHeight).Thing(thing, 0, ThingHeight).ToPicture(), "", "-"))]);
            stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
        });
}
