namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Hears what was recognised, each time a JSON text.</summary>
public interface IRecognitionDataReceiver
{
    void Register(Observable<string?>? dataObservable);
}
