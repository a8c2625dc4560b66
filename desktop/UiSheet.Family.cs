using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Desktop;

/// <content>The pages of a family, with some children on them.</content>
public sealed partial class UiSheet
{
    private static LocalFamily MakeFamily(Game game, int count)
    {
        var family = new LocalFamily();
        (string Name, string Picture, string Level)[] others =
        [
            ("Jonas", CurriculumCharacterType.VEZEZ, KidLevel.FourAge), ("지우", CurriculumCharacterType.MINI, KidLevel.SixAge),
            ("Oma Anneliese", CurriculumCharacterType.DOZO, KidLevel.SchoolCourse), ("Tim", CurriculumCharacterType.LARVA, KidLevel.FourAge),
            ("Zoë", CurriculumCharacterType.ZERODAVI, KidLevel.SixAge),
        ];
        foreach (var (name, picture, level) in others[..(count - 1)])
            family.Create(name, picture, level);
        family.Played[1] = [.. LectureCatalogue.Lectures.Take(7).Select((lecture, i) => new PlayedLecture(lecture.Code, game.Clock.Now.AddHours(-i * 9), 5 - (i % 3), i % 3 == 0))];
        return family;
    }

    private void ChooseChild()
    {
        var game = _run.Game;
        foreach (var count in new[] { 1, 3, 6 })
        {
            FamilyPages.ChooseChild(MakeFamily(game, count)).Forget();
            Take(1);
            game.Input.Press(Key.Escape);
            Wait(1);
            game.Input.Release(Key.Escape);
        }
        FamilyPages.ChooseChild(MakeFamily(game, 2)).Forget();
        Wait(1);
        Tap("plus");
        Take(1);
    }

    private void OpenParents()
    {
        var game = _run.Game;
        FamilyPages.OpenParents(MakeFamily(game, 4), isParentCheck: false).Forget();
        Take(1);
        Tap("Jonas");
        Take(1);
        Tap("plus");
        _run.Game.Input.Type("Lea");
        Take(1);
        Tap("close");
        Tap("pencil");
        Take(1);
        Tap("bin");
        Take(1);
    }

    private void Tap(string name)
    {
        _run.Game.Scenes.Named("Page")!.FindAll<Button>(Among.Active).First(button => button.Node.Name == name).Click();
        Wait(0.3f);
    }
}
