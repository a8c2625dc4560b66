/*
 * Holds details of one reading, reached through CorvyOCRAPIResponseData.meta; its reference
 * properties may be null.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>How a picture was read.</summary>
public sealed class CorvyOCRAPIMeta
{
    public CorvyOCRAPIImageSize? imageSize { get; set; }
    public string? domain { get; set; }
    public string? version { get; set; }
    public string? language { get; set; }
}
