namespace Tovana.Common.Script.Manager.API;

/// <summary>What the app tells the web page that it runs in.</summary>
public interface IWebGLEntryAPI
{
    /// <summary>The app can start a lecture. The page answers by calling this method of this node.</summary>
    void InvokeEntryReady(string gameObjectName, string callbackName);

    void InvokeLectureStart();

    /// <summary>The lecture has come to its end. The page answers by calling this method of this node.</summary>
    void InvokeLectureComplete(string gameObjectName, string callbackName);

    void InvokeWarningComplete();
    void InvokeShowErrorPopup();
    void InvokeLecturePause();
    void InvokeLectureRestart();

    /// <summary>The page is to tell from now on whether it is visible.</summary>
    void InvokeAddVisibilityChangeEvent();
}
