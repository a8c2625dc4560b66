using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Home;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager;

/// <summary>Starts the app in a game.</summary>
public static class AppStart
{
    /// <summary>Makes everything known that the app may load, and starts its managers. Without a host, its double answers.</summary>
    public static async Task Begin(Game game, Func<Node, AbstractNativeAPI>? host, IReadOnlyList<Lecture> lectures)
    {
        Fonts.AddTo(game);
        MainTexts.AddTo(game);
        CommonSounds.AddTo(game);
        LectureShelf.AddTo(game);
        if (host is not null)
            game.Services.Set(new HostBinding(host));
        foreach (var lecture in lectures)
            lecture.AddTo(game);
        await GameMainManager.InitializeAndDefaultSetting();
        var rounds = Json.Read<List<Curriculum>>((await APIManager.Instance.GetCurriculumListTask())?.jsonData ?? "") ?? [];
        GameDataManager.Instance.Lectures.AddRange(rounds.SelectMany(static round => round.curriculumInfo).SelectMany(static day => day.courses));
    }

    /// <summary>Opens a lecture, or the home screen.</summary>
    public static void Open(string? code)
    {
        var data = GameDataManager.Instance;
        var lecture = data.Lectures.Find(lecture => lecture.courseCode!.Equals(code, StringComparison.OrdinalIgnoreCase));
        GameMainManager.Instance.NextScene(lecture ?? data.homeDataInfo);
    }
}
