using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Home;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager;

/// <summary>Starts the app in a game.</summary>
public static class AppStart
{
    /// <summary>Makes everything known that the app may load, and starts its managers.</summary>
    public static async Task Begin(Game game, IHost host, IReadOnlyList<Lecture> lectures)
    {
        Fonts.AddTo(game);
        MainTexts.AddTo(game);
        CommonSounds.AddTo(game);
        LectureShelf.AddTo(game);
        game.Services.Set(host);
        foreach (var lecture in lectures)
            lecture.AddTo(game);
        await GameMainManager.InitializeAndDefaultSetting();
        var rounds = await APIManager.Instance.GetCurriculumList();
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
