/*
 * Lists the content types a request can declare; APIData starts out with Default.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>What a request carries.</summary>
public static class ContentType
{
    public const string Default = "*/*", TextPlain = "text/plain", ApplicationJson = "application/json", ImageJpeg = "image/jpeg", AudioWav = "audio/wav";
}
