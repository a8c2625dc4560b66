namespace Tovana.Modules.Common.Krunet;

/// <summary>One of the answers of a quiz, to be tapped or to be carried to its place.</summary>
public interface IAnswer
{
    Node Node { get; }

    /// <summary>Which answer it is.</summary>
    int index { get; set; }

    /// <summary>Told of a tap.</summary>
    event Action<PointerEvent>? Tapped;

    /// <summary>Lets it come or go. What has gone is switched off, or stays there unseen.</summary>
    void ObjActiveOn(bool activeOn, float duration = 0.5f, bool OnCompleteActive = false);

    /// <summary>Lets it swell a few times, or rest again.</summary>
    void NoReactionGuideOn(bool showGuideOn, Node? scalePanelObj = null, int loopCnt = 4);
}
