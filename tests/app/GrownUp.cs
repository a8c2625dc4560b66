using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

namespace Tovana.App.Tests;

/// <summary>Somebody who can multiply.</summary>
internal static class GrownUp
{
    /// <summary>The keys that answer what the question for grown-ups asks now.</summary>
    public static string[] Answer(Game game)
    {
        var factors = game.Scenes.Find<ParentConfirmView>()!.Node.FindAll<TextGraphic>().First(static text => text.Text.EndsWith('=')).Text.Split(' ');
        return [.. $"{int.Parse(factors[0]) * int.Parse(factors[2])}".Select(static digit => $"{digit}"), "confirm"];
    }
}
