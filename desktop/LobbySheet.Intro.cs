using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop;

/// <content>The telephone call that greets a new child, from its ringing to the end.</content>
internal sealed partial class LobbySheet
{
    private const string Intro = "intro";
    private const int IntroHeight = 360, IntroColumns = 3;

    private Picture DrawIntro(float shape)
    {
        _game.Screen.FixAspect(shape);
        GameMainManager.Instance.NextScene(GameDataManager.Instance.introDataInfo);
        Until(() => Find("Answer") is not null);
        Take(1.5f);
        Touch("Answer");
        Take(3);
        Until(() => Find("Like") is not null);
        Take(1);
        Touch("Like");
        Wait(9);
        Take(0);
        foreach (var friend in new[] { "Zerodavi", "Rudov", "Dozo", "Vezez" })
        {
            Touch(friend);
            Take(1);
        }
        Until(() => Find("HangUp") is not null);
        Touch("HangUp");
        Take(3);
        Take(2.5f);
        Take(1.5f);
        Take(8);
        Take(5);
        var (width, rows) = (_pictures[0].Width, (_pictures.Count + IntroColumns - 1) / IntroColumns);
        return Picture.Draw(Intro, width * IntroColumns, IntroHeight * rows, painter =>
        {
            foreach (var (i, picture) in _pictures.Index())
                painter.Draw(new Sprite(picture), new Rect((width * (i % IntroColumns)) - (width * IntroColumns / 2), (IntroHeight * rows / 2) - (IntroHeight * ((i / IntroColumns) + 1)), width, IntroHeight));
        });
    }

    private void Take(float afterSeconds)
    {
        Wait(afterSeconds);
        _pictures.Add(_game.Screen.TakePicture(IntroHeight));
    }

    private Vector2? Find(string name) => _game.Input.FindTargets().Where(target => target.IsReachable && target.Node.Name == name).Select(static target => (Vector2?)target.Point).FirstOrDefault();

    private void Touch(string name)
    {
        if (Find(name) is not { } place)
            throw new InvalidOperationException($"{name} can't be touched.");
        _game.Input.Tap(place).Forget();
        Wait(0.4f);
    }
}
