namespace Tovana.Modules.UIViewSystem;

/// <summary>Whether a view is to be seen.</summary>
public enum EViewState
{
    Hidden,
    HidingAnimation,
    Shown,
    ShowingAnimation,
}
