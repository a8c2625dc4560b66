using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The app's own texts for children who can't read them.</summary>
public static class SpokenTexts
{
    /// <summary>Where nobody has answered for so long, nobody is there.</summary>
    private const int MostQuestions = 3;

    private const float SecondsBetweenQuestions = 20;

    private static readonly Speaker[] s_friends =
        [Speaker.Bimo, Speaker.Vezez, Speaker.Dozo, Speaker.Zerodavi, Speaker.Vezo, Speaker.Vovev, Speaker.Rudov, Speaker.Dodu, Speaker.Veziz];

    /// <summary>Other words for what is heard every day. They take turns, and fit as well when nobody has answered yet.</summary>
    private static readonly Dictionary<string, string[]> s_otherWords = new()
    {
        ["WellDone"] = ["You did it!", "Hooray, all done!", "That was great!", "Super!", "Great job!", "Wonderful!"],
        ["WhatNext"] = ["And now?", "Ready for the next one?", "Look, another game!", "What's next?", "Let's see what comes now!"],
        ["ShelfInvitation"] = ["Which game would you like? Touch its picture!", "Let's play! Touch a picture!", "Hmm, which picture do you like? Touch it!", "Pick a game! Just touch its picture.", "What would you like to play? Touch it!"],
        ["HomeMain_CurriculumView_2"] = ["That's all for today!", "You've played all of today's games!"],
    };

    /// <summary>Who says which text. What isn't here is never spoken.</summary>
    public static IReadOnlyDictionary<string, Speaker> Speakers { get; } = new Dictionary<string, Speaker>(
        from friend in s_friends
        from word in Enum.GetValues<FriendWord>()
        select KeyValuePair.Create(KeyOf($"{friend}", word), friend))
    {
        ["WellDone"] = Speaker.Narrator,
        ["WhatNext"] = Speaker.Narrator,
        ["ShelfInvitation"] = Speaker.Bimo,
        ["EntryCallParents"] = Speaker.Bimo,
        ["CoachToday"] = Speaker.Bimo,
        ["CoachMore"] = Speaker.Bimo,
        ["CoachYou"] = Speaker.Bimo,
        ["CoachParents"] = Speaker.Bimo,
        ["HomeSurprise"] = Speaker.Bimo,
        ["HomeMain_CurriculumView_2"] = Speaker.Bimo,
        ["HomeMain_CurriculumView_3"] = Speaker.Bimo,
        ["HomeMain_CurriculumView_11"] = Speaker.Bimo,
        ["HomeMain_OverAllView_1"] = Speaker.Narrator,
        ["HomeMain_OverAllView_2"] = Speaker.Narrator,
        ["HomeMain_OverAllView_3"] = Speaker.Narrator,
        ["HomeMain_OverAllView_4"] = Speaker.Narrator,
        ["HomeMain_OverAllView_10"] = Speaker.Zerodavi,
        ["HomeMain_OverAllView_11"] = Speaker.Zerodavi,
        ["SubjectNameMath"] = Speaker.Narrator,
        ["SubjectNameLogic"] = Speaker.Narrator,
        ["SubjectNameCoding"] = Speaker.Narrator,
        ["SubjectNameExperimental"] = Speaker.Narrator,
        ["SubjectNameSocial"] = Speaker.Narrator,
        ["AppSettingLockViewSubTitle"] = Speaker.Narrator,
        ["AppSettingLockCountNoticeToast"] = Speaker.Narrator,
        ["AppSettingLockTimeNoticeToast"] = Speaker.Narrator,
        ["AlertLectureCancelTitle"] = Speaker.Bimo,
        ["AlertLectureMemoryFail"] = Speaker.Bimo,
        ["PausePopupTitle"] = Speaker.Bimo,
        ["FamilyWhoPlays"] = Speaker.Bimo,
        ["CourseWorkDelete"] = Speaker.Bimo,
        ["ForGrownUps"] = Speaker.Narrator,
        ["LevelChangeSubTitle"] = Speaker.Narrator,
        ["HomeMain_CurriculumView_8"] = Speaker.Narrator,
    };

    /// <summary>Lets a friend say something in its own words.</summary>
    public static void Say(this Component owner, SkeletonData friend, FriendWord word) => owner.Say(KeyOf(friend.Name, word)).Forget();

    /// <summary>A text, spoken in English as all lectures are, whatever language it is read in.</summary>
    public static Task<SoundClip> Speech(this Game game, string key)
    {
        var words = WordsOf(game, key);
        return game.Services.Get<SoundStock>().Speech(words[game.Services.Get<Turns>().Next(key, words.Length)], Speakers[key]);
    }

    /// <summary>All words in which this text is said.</summary>
    public static string[] WordsOf(Game game, string key) => [game.Locales.Text(key, Locales.English), .. s_otherWords.GetValueOrDefault(key, [])];

    /// <summary>Says a question that lies over the scene, whose own lines rest meanwhile.</summary>
    public static async Task AskAloud(this Component question, string key)
    {
        var line = await question.Game.Speech(key);
        if (question.Alive())
            SoundManager.Instance.PlayOver(line);
    }

    /// <summary>Asks, and again now and then as long as nobody answers: a child that was called away has forgotten what it was.</summary>
    public static async Task KeepAsking(this Component question, string key)
    {
        for (var times = 0; times < MostQuestions; times++)
        {
            // Below the parents' limit it rests.
            if (!AppSettingManager.Instance.IsShown)
                await question.AskAloud(key);
            await Wait.RealSeconds(SecondsBetweenQuestions, question.Lifetime.Token);
        }
    }

    /// <summary>Says a text unless what it belongs to is gone before it can be heard.</summary>
    public static async Task Say(this Component owner, string key)
    {
        var line = await owner.Game.Speech(key);
        if (owner.Alive())
            SoundManager.Instance.PlayNar(line);
    }

    private static string KeyOf(string friend, FriendWord word) => $"{friend}{word}";
}
