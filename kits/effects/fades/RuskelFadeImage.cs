namespace Tovana.Modules.Common.Ruskel;

/// <summary>An image that covers the screen, and goes or comes softly.</summary>
public class RuskelFadeImage : Component
{
    public float duration = 1;

    private Tween? _fade;

    public Image Image => field ??= Node.Find<Image>() ?? throw new InvalidOperationException($"\"{Node.Name}\" has no image.");

    public bool IsShown => Image.Node.IsActive && Image.Color.A > 0;

    public float HalfDuration => duration * 0.5f;

    /// <summary>The cover goes: the scene comes in.</summary>
    public void FadeIn()
    {
        Image.ExSetAlpha(1);
        Show();
        _fade = Image.FadeTo(0, duration).OnComplete(Hide);
    }

    /// <summary>The cover comes, and stays.</summary>
    public void FadeOut()
    {
        Show();
        Image.ExSetAlpha(0);
        _fade = Image.FadeTo(1, duration);
    }

    /// <summary>Shows it as it is; a fade that still runs is at its end at once.</summary>
    public void Show()
    {
        _fade?.Complete();
        Image.Node.IsSwitchedOn = true;
    }

    public void Hide() => Image.Node.IsSwitchedOn = false;
}
