namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What a popup says and does.</summary>
public class PopupOption
{
    public const float StandardButtonWidth = 268;

    public PopupType popupType { get; init; }
    public PopupOptionType popupOptionType { get; init; }
    public Action<PopupClickButtonType>? confirmCallBack { get; init; }
    public Action<PopupClickButtonType>? cancelCallBack { get; init; }
    public string? confirmButtonTitle { get; init; }
    public float confirmButtonMinWidth { get; init; } = StandardButtonWidth;
    public float cancelButtonMinWidth { get; init; } = StandardButtonWidth;
    public bool useConfirmButton { get; init; } = true;
    public bool useCancelButton { get; init; }
    public string? title { get; init; }
    public string? subjectTitle { get; init; }
    public float bgAlphaOnActive { get; init; } = 1;
}
